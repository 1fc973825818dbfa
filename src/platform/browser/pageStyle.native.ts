import type { PageStyleService } from './pageStyle';

// Devices frame no fields, and draw their own high contrast.
export const pageStyle = { setMainColor() {}, setLanguage() {} } satisfies PageStyleService;
