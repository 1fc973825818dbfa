import { type Ref, useContext, useEffect, useEffectEvent, useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is the one that stands in for it
import { Text as NativeText, Platform, StyleSheet, type TextProps } from 'react-native';
import { UnheardContext } from '#/platform/input/Inert';
import { HighContrastContext, toLegible } from './legible';
import { createVoice, getSpokenText, needsVoice, VoiceContext } from './liveTexts';

type Props = TextProps & { ref?: Ref<NativeText> };

/**
 * The app's text: the platform's, with the default font and without the system's font scaling. On every platform, one
 * with the role `alert` or `status`, with `aria-live` or in a `LiveRegion` is read out when it appears or changes.
 */
export function Text({ style, ...props }: Props) {
  const isInRegion = useContext(VoiceContext) !== undefined;
  const Shown = isInRegion || needsVoice(props) ? SpokenText : NativeText;
  const onMainColor = useContext(HighContrastContext);
  const legible = onMainColor !== undefined && { color: toLegible(StyleSheet.flatten(style)?.color, onMainColor) };
  return (
    <Shown
      allowFontScaling={false}
      {...props}
      style={[styles.font, style, isLostWeight(style) && styles.bold, legible]}
    />
  );
}

function SpokenText(props: Props) {
  const region = useContext(VoiceContext);
  const [ownVoice] = useState(() => createVoice(props));
  const voice = region ?? ownVoice;
  const text = getSpokenText(props);
  const isUnheard = useContext(UnheardContext);
  const say = useEffectEvent((words: string) => !isUnheard && voice.say(words));

  useEffect(() => {
    say(text);
    ownVoice.listen();
  }, [voice, ownVoice, text]);

  return (
    // The texts inside are part of this one.
    <VoiceContext value={undefined}>
      <NativeText {...props} aria-live="off" />
    </VoiceContext>
  );
}

/** Of a named family, android has a regular and a bold, and draws everything below 700 as regular. */
const isLostWeight = (style: TextProps['style']) =>
  Platform.OS === 'android' && Number(StyleSheet.flatten(style)?.fontWeight) === 600;

/** The layout runs from the left in every language. A browser would move Arabic lines to the right of it. */
const LEFT_ON_WEB = Platform.select({ web: { textAlign: 'left' } as const });

const styles = StyleSheet.create({
  // Without a named family, some android phones cut off the ends of texts.
  font: { fontFamily: Platform.select({ android: 'lucida grande', ios: 'Helvetica' }), ...LEFT_ON_WEB },
  bold: { fontWeight: 'bold' },
});
