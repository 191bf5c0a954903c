export interface Answer {
  label: string;
  /** What the answer counts as, if it isn't its text. */
  value?: string;
}

export interface QuestionData {
  questionLabel?: string;
  /** The name under which the answer is kept, if it isn't the question. */
  segmentationKey?: string;
  answers?: Answer[];
}

export const getSegmentationKey = ({ segmentationKey, questionLabel = '' }: QuestionData): string =>
  segmentationKey || questionLabel;

export const getSegmentationValue = ({ value, label }: Answer): string => value || label;
