import { Children, createContext, isValidElement, type ReactNode } from 'react';
import type { TextProps } from 'react-native';
import { announcer } from '#/platform/input/announcer';

type Voice = { say(text: string): void; listen(): void };

/** Says the texts of the nearest live region. */
export const VoiceContext = createContext<Voice | undefined>(undefined);

type LiveProps = Pick<TextProps, 'role' | 'aria-live'>;

/**
 * The platform doesn't read the texts by itself: no phone does, and a browser passes over a `status` that comes together
 * with its text.
 */
export const needsVoice = (props: LiveProps) =>
  announcer.isBuiltIn ? props.role === 'status' : speaksAtOnce(props) || (props['aria-live'] ?? 'off') !== 'off';

/** What has a live role is said when it appears. Of other live texts only the changes are. */
const speaksAtOnce = ({ role }: LiveProps) => role === 'alert' || role === 'status';

/** What comes within one turn of the event loop is said in one go. */
export function createVoice(props: LiveProps): Voice {
  let isListening = speaksAtOnce(props);
  let texts: string[] = [];
  return {
    listen() {
      isListening = true;
    },
    say(text) {
      if (!isListening || !text) return;
      texts.push(text);
      if (texts.length > 1) return;
      setTimeout(() => {
        sayOnce(texts.join('\n'));
        texts = [];
      });
    },
  };
}

const justSaid = new Set<string>();

/** Several fields of a form may say at the same time that they are required. */
function sayOnce(text: string) {
  if (justSaid.has(text)) return;
  announcer.announce(text);
  justSaid.add(text);
  setTimeout(() => justSaid.delete(text));
}

/** The label, or else all that is written in the text and in those inside it. */
export const getSpokenText = (props: TextProps): string =>
  props['aria-hidden'] ? '' : (props['aria-label'] ?? props.accessibilityLabel ?? writtenIn(props.children));

const writtenIn = (children: ReactNode): string =>
  Children.toArray(children)
    .map((child) => (isValidElement<TextProps>(child) ? getSpokenText(child.props) : String(child)))
    .join('');
