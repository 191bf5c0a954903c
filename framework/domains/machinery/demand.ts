/** Sources say no in several ways. The domains know one, a rejection. */
export async function demand<Answer>(
  answer: Answer | Promise<Answer>,
): Promise<Exclude<Answer, false | null | undefined>> {
  const given = await answer;
  if (given === false || given == null) throw new Error('The service gave no answer');
  return given as Exclude<Answer, false | null | undefined>;
}
