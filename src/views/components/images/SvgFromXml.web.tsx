import { IconBox } from '../icons/icon';
import { bodyText } from '../theme/palette';
import type { SvgFromXmlProps } from './SvgFromXml';

const SVG_NAMESPACE = 'http://www.w3.org/2000/svg';

// As a picture, never as markup: a browser runs no script in a picture, and its styles stay its own.
export function SvgFromXml({ xml, fill = bodyText, style }: SvgFromXmlProps) {
  const address = toPictureAddress(xml, fill);
  return <IconBox style={style}>{address && <img alt="" src={address} width="100%" height="100%" />}</IconBox>;
}

function toPictureAddress(xml: string, fill: string) {
  const source = /\sxmlns\s*=/.test(xml) ? xml : xml.replace('<svg', `<svg xmlns="${SVG_NAMESPACE}"`);
  const picture = new DOMParser().parseFromString(source.trim(), 'image/svg+xml');
  if (picture.querySelector('parsererror')) return undefined;
  picture.documentElement.setAttribute('fill', fill);
  picture.documentElement.setAttribute('color', fill);
  return `data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(picture))}`;
}
