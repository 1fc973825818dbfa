export const deviceLocale = { tags: ['en-US'] };

export const getDeviceLocaleTags = () => deviceLocale.tags;
