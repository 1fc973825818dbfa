import type { Design } from '#/models/design/design';
import { HomeBannerImage } from './HomeBannerImage';

/** The picture alone: the organisation's figures and the ranking don't lie over it yet. */
export function HomeBannerLarge({ design }: { design: Design }) {
  return <HomeBannerImage design={design} />;
}
