export { SENTENCE_BUILDER_LEVELS, sentenceBuilderPolicy, sentenceLengthFor } from './sentence-policy';
