/*
 * Lists the answers to a question, each with its label, a mark if its value equals the stored one,
 * and a press. A press is tracked first and then sent to the shopper's profile.
 */
import type { BlockProps } from '@framework/engagement/blocks/props';
import { type Answer, getSegmentationKey, getSegmentationValue, type QuestionData } from './answers';
import { trackPress } from './track-press';
import { useComponentInteraction } from './use-component-interaction';

export interface QuestionProps extends BlockProps {
  questionData?: QuestionData;
}

/** The answers to a question, one of which may be the shopper's. */
export function useQuestion({ questionData = {}, ...block }: QuestionProps, clickType: string) {
  const segmentationKey = getSegmentationKey(questionData);
  const { storedSegmentationValue, setProfileAttribute } = useComponentInteraction(segmentationKey, block);
  return (questionData.answers ?? []).map((answer: Answer) => ({
    label: answer.label,
    isChosen: getSegmentationValue(answer) === storedSegmentationValue,
    press() {
      trackPress(block, { clickType, segmentationKey, segmentationValue: answer });
      // Not awaited: the mark moves to this answer only after the service has accepted it.
      void setProfileAttribute(getSegmentationValue(answer));
    },
  }));
}
