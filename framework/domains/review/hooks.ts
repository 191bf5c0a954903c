import { getDefaultedEntity } from '@framework/cellary';
import { appLens } from '@framework/domains/machinery/domain-state';
import { useDomain } from '@framework/domains/machinery/hooks';
import type { ReviewInstanceState } from './records';

const ofApp = { lens: appLens<ReviewInstanceState>('review') };

export const useReviewInstance = ({ instanceId }: { instanceId?: string }) =>
  useDomain(ofApp, (state) => getDefaultedEntity(instanceId)(state?.instances), [instanceId]);

export const useReviewList = ({ instanceId, reviewListId }: { instanceId?: string; reviewListId?: string }) =>
  useDomain(
    ofApp,
    (state) => getDefaultedEntity(reviewListId)(getDefaultedEntity(instanceId)(state?.instances)?.reviewList),
    [instanceId, reviewListId],
  );
