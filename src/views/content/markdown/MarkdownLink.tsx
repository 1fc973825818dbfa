import type { TextStyle } from 'react-native';
import { getLinkTarget } from '#/models/markdown/linkTarget';
import { useAppDispatch } from '#/store/hooks';
import { InlineLink } from '#/views/auth/links/InlineLink';
import { Text } from '#/views/components/text/Text';
import { followLink } from './followLink';

type Props = {
  href: string;
  color: string;
  fontSize?: number;
  disabled?: boolean;
  disableBold?: boolean;
  children: string;
};

/** A link to something that the app will not open looks and acts like a disabled one. */
export function MarkdownLink({ href, color, fontSize = 18, disabled, disableBold, children }: Props) {
  const dispatch = useAppDispatch();
  const target = getLinkTarget(href);
  const label = target?.kind === 'user' ? `@${children}` : children;
  const look: TextStyle = {
    color,
    textDecorationColor: color,
    fontSize: 1.05 * fontSize,
    lineHeight: 1.25 * fontSize,
    fontWeight: disableBold ? 'normal' : 'bold',
    userSelect: 'text',
  };

  if (disabled || !target) return <Text style={look}>{label}</Text>;
  return (
    <InlineLink onPress={() => dispatch(followLink(target))} style={look}>
      {label}
    </InlineLink>
  );
}
