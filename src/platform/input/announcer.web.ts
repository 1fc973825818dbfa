import type { AnnouncerService } from './announcer';

export const announcer = { isBuiltIn: true, announce() {} } satisfies AnnouncerService;
