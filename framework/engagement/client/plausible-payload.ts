type Payload = Record<string, unknown>;

/** The names by which events are counted. */
const countedAs: Record<string, string> = {
  name: 'postTitle',
  title: 'postTitle',
  id: 'postId',
  type: 'feedType',
  url: 'destination',
};

/** How a post is drawn, and where, says nothing of those who read it. */
const untold = new Set([
  'backgroundContainer',
  'bottomContainer',
  'cardStyleType',
  'containerStyle',
  'containers',
  'deepchange',
  'dynamicData',
  'index',
  'json',
  'key',
  'lockedComponents',
  'middleContainer',
  'plainCard',
  'position',
  'postPosition',
  'private_blocks',
  'private_type',
  'story',
  'tag',
  'topContainer',
]);

/** An answer is told by its value, or else by the text that stands for it. */
function answerOf(answer: unknown) {
  if (typeof answer !== 'object') return answer;
  const { value, label = '' }: { value?: string; label?: string } = Object(answer);
  return value || label;
}

function tell(name: string, value: unknown) {
  if (name === 'tags') return JSON.stringify(value);
  return name === 'segmentationValue' ? answerOf(value) : value;
}

/** What is counted of an event, and the page that it is counted for. */
export function prepPlausiblePayload(payload: object): Payload & { url: string } {
  const event: Payload = Object.fromEntries(
    Object.entries(payload)
      .filter(([name, value]) => value && !untold.has(name))
      .map(([name, value]) => [countedAs[name] ?? name, tell(name, value)]),
  );
  const { feedType = '', postTitle = '' } = event;
  return { ...event, url: `/tessel/${feedType}/${String(postTitle).replaceAll(/\s/g, '')}` };
}
