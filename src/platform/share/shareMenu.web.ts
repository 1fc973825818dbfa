import type { ShareMenuService } from './shareMenu';

export const shareMenu: ShareMenuService | undefined = undefined;
