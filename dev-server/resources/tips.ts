import type { Platform } from '../kit/platform';
import { mountTipEditing } from './tips/editing';
import { mountTipMoods } from './tips/moods';
import { mountTipReading } from './tips/reading';
import { mountTipViewings } from './tips/viewings';

export function mountTips(platform: Platform) {
  // First, or "/tips/metrics" would be taken for a tip.
  mountTipMoods(platform);
  mountTipReading(platform);
  mountTipViewings(platform);
  mountTipEditing(platform);
}
