/*
 * Picks the component that draws an overlay by the name of its layout model, and passes all props
 * on to it unchanged.
 */
import type { ComponentType } from 'react';
import type { LayoutModel } from '#/models/tips/tipsEnums';
import { getOverlayLayoutModel } from '#/models/tips/video/overlays';
import { FullPrimaryColorBoxInsert, FullShadowInsert, WhiteTransparentBoxInsert } from './inserts';
import type { OverlayProps } from './overlayParts';
import {
  BoxWithBarsOverlay,
  GradientBottomOverlay,
  LeftWithBoxOverlay,
  SimpleBottomOverlay,
  SimpleTopOverlay,
} from './overlays';
import { SurroundedTextOverlay } from './SurroundedTextOverlay';

/** Draws nothing for a model that it does not know. */
export function VideoOverlayByLayoutModel(props: OverlayProps) {
  const name = getOverlayLayoutModel(props.overlay);
  // Only the table's own keys count. A plain lookup of 'constructor' would find the function that
  // every object inherits, and React would try to draw it.
  const Model = name && Object.hasOwn(MODELS, name) ? MODELS[name] : undefined;
  return Model ? <Model {...props} /> : null;
}

/**
 * The Record type demands an entry for each LayoutModel, so a model added to that type does not
 * compile until it has a component here.
 */
const MODELS: Record<LayoutModel, ComponentType<OverlayProps>> = {
  'simple-bottom': SimpleBottomOverlay,
  'simple-top': SimpleTopOverlay,
  'left-with-box': LeftWithBoxOverlay,
  'gradient-bottom': GradientBottomOverlay,
  'box-with-bars': BoxWithBarsOverlay,
  'surrounded-text': SurroundedTextOverlay,
  'full-shadow': FullShadowInsert,
  'white-transparent-box': WhiteTransparentBoxInsert,
  'full-primary-color-box': FullPrimaryColorBoxInsert,
};
