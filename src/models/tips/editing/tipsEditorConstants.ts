import { PixelRatio } from 'react-native';
import { TIME_PER_TICK } from '#/models/video/playback';
import type { LayoutModel } from '../tipsEnums';

/** The measures of every view of a timeline, in layout points, and its finest step in milliseconds. */
export const TRIMMER = {
  TIME_PER_TICK,
  PICKER_SIZE: 16,
  TICK_WIDTH: 2,
  TICK_HEIGHT: 12,
  BIG_TICK_HEIGHT: 18,
  ONE_SECOND_WIDTH: 60,
} as const;

/** The width of a frame's picture, in pixels: what one second takes on this screen. */
export const VIDEO_FRAME_SIZE = PixelRatio.getPixelSizeForLayoutSize(TRIMMER.ONE_SECOND_WIDTH);

/** The width of a cover, in pixels. */
export const VIDEO_PREVIEW_SIZE = 600;

const pictogram = (text: string) =>
  `<svg viewBox="0 0 24 24"><rect x="1.75" y="1.75" width="20.5" height="20.5" rx="2.5" fill="none" stroke="currentColor" stroke-width="1.5"/>${text}</svg>`;

/** SVG documents that take the colour of `SvgFromXml`: each shows where its model puts the text. */
export const OVERLAY_MODELS_ICONS: Readonly<Record<LayoutModel, string>> = {
  'simple-top': pictogram('<path d="M2 2h20v6H2z"/>'),
  'simple-bottom': pictogram('<path d="M2 16h20v6H2z"/>'),
  'left-with-box': pictogram('<path d="M2 2h8v7h5v6h-5v7H2z"/>'),
  'gradient-bottom': pictogram(
    '<path d="M2 10h20v4H2z" opacity=".25"/><path d="M2 14h20v4H2z" opacity=".55"/><path d="M2 18h20v4H2z"/>',
  ),
  'box-with-bars': pictogram('<path d="M9 10.5h6V12H9zM5 13.5h14v4H5zM9 19h6v1.5H9z"/>'),
  'surrounded-text': pictogram('<path d="M5 12h6v3H5zM12 12h7v3h-7zM7 16.5h5v3H7zM13 16.5h4v3h-4z"/>'),
  'full-shadow': pictogram('<path d="M2 2h20v20H2z" opacity=".4"/><path d="M6 9h12v2H6zM8 13h8v2H8z"/>'),
  'white-transparent-box': pictogram(
    '<path d="M5 5h14v14H5z" fill="none" stroke="currentColor"/><path d="M8 9h8v2H8zM9 13h6v2H9z"/>',
  ),
  'full-primary-color-box': pictogram(
    '<path d="M2 2h20v20H2zM6 6v12h12V6z" fill-rule="evenodd"/><path d="M8 9h8v2H8zM9 13h6v2H9z"/>',
  ),
};
