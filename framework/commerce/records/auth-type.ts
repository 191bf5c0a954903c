/** What `authType` of an account can be. */
export const AuthType = { Guest: 'guest', Registered: 'registered' } as const;
