import type { Id, TypedImage } from '#/models/types';

export type MemberConfig = {
  readonly _id: Id;
  readonly _memberId: Id;
  readonly domain?: string;
  readonly design: { readonly companyLogo?: readonly TypedImage[]; readonly backgroundImageUrl?: string };
};
