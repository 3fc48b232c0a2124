/*
 * Names the training intensities; CTraining_individual stores them as numbers, so their order must
 * stay.
 */
namespace Benchside.Database;

public enum N_TRAINING_INTENSITY { None, Low, Normal, High }
