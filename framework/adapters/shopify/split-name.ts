/** The first two words of a name, for services that want two. */
export function splitName(name = ''): { firstName: string; lastName: string } {
  const [firstName = '', lastName = ''] = name.split(' ');
  return { firstName, lastName };
}
