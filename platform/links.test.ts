test.each(['javascript:alert(1)', ' java\nscript:alert(1)', '/shop'])(
  'a browser refuses to open %j',
  async (url) => {
    const assign = jest.fn();
    Object.assign(globalThis, { history: {}, location: { href: 'https://shop.example/', assign } });
    const { canOpenUrl, openUrl } = await import('./links.web');
    expect(await canOpenUrl(url)).toBe(false);
    await expect(openUrl(url)).rejects.toThrow("can't open");
    expect(assign).not.toHaveBeenCalled();
  },
);
