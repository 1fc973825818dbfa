import type { TypedImage } from '#/models/types';

type Images = readonly TypedImage[] | null | undefined;

/** The first usable picture among the wanted type, the fallback type and "original". */
export const getImageWithType = (images: Images, type?: string, fallbackType?: string) =>
  findUsable(images, type) ?? findUsable(images, fallbackType) ?? findUsable(images, 'original');

export const getImageUrlWithType = (images: Images, type?: string, fallbackType?: string) =>
  getImageWithType(images, type, fallbackType)?.url;

export const findImageByType = (images: Images, type: string | undefined) =>
  images?.find((image) => image.type === type);

/** The address of exactly this type, with no fallback. */
export const getIcon = (images: Images, type = 'mobile') => findImageByType(images, type)?.url;

/** Whether the original is a design of the external design service. `undefined` without pictures. */
export const getCanvaDesignIdFromImages = (images: Images) =>
  images?.length ? isExternalDesign(findImageByType(images, 'original')) : undefined;

function findUsable(images: Images, type: string | undefined) {
  const image = type ? findImageByType(images, type) : undefined;
  return isExternalDesign(image) ? undefined : image;
}

const isExternalDesign = (image: TypedImage | undefined) => Boolean(image?.integration?.canvas?.designId);
