import { SvgCss } from 'react-native-svg/css';
import { IconBox, type IconProps } from '../icons/icon';
import { bodyText } from '../theme/palette';

export type SvgFromXmlProps = IconProps & { xml: string };

/** Draws an SVG document, also one from outside. A document that can't be read leaves its place empty. */
export function SvgFromXml({ xml, fill = bodyText, style }: SvgFromXmlProps) {
  return (
    <IconBox style={style}>
      <SvgCss xml={xml} width="100%" height="100%" fill={fill} color={fill} onError={ignore} />
    </IconBox>
  );
}

const ignore = () => {};
