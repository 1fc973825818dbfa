import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { UnheardContext } from '#/platform/input/Inert';
import { createVoice, needsVoice, VoiceContext } from './liveTexts';

/**
 * A view whose texts are also for those who don't see them appear. An error is an `alert`, any other outcome a `status`;
 * with `aria-live` only what changes later is said. A single `Text` takes the same properties itself.
 */
export function LiveRegion({ children, ...props }: ViewProps) {
  const [voice] = useState(() => (needsVoice(props) ? createVoice(props) : undefined));
  const isUnheard = useContext(UnheardContext);
  const label = props['aria-label'];
  const sayLabel = useEffectEvent(() => label && !isUnheard && voice?.say(label));

  // The texts inside have spoken by now.
  useEffect(() => {
    if (label) sayLabel();
    voice?.listen();
  }, [voice, label]);

  if (!voice) return <View {...props}>{children}</View>;
  return (
    <VoiceContext value={label ? undefined : voice}>
      <View {...props} aria-live="off">
        {children}
      </View>
    </VoiceContext>
  );
}
