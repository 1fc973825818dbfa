import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import { memo } from '#/models/helpers/memo';
import { authoredText } from '#/views/components/theme/palette';
import { MarkdownRenderer } from '#/views/content/markdown/MarkdownRenderer';
import type { RenderRules } from '#/views/content/markdown/ruleTypes';

type Props = {
  /** Markdown. */
  content?: string;
  design: Design;
  /** A sound in the title stops when this turns false. */
  isActive?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const FONT_SIZE = 15;

export function QuestionTitleText({ content, design, isActive, containerStyle }: Props) {
  return (
    <View style={[styles.container, containerStyle]}>
      <MarkdownRenderer
        text={joinFirstLines(content ?? '')}
        design={design}
        fontSize={FONT_SIZE}
        isActive={isActive}
        style={titleStyles(design.mainColor)}
        renderRules={TITLE_RULES}
      />
    </View>
  );
}

const joinFirstLines = (title: string) => title.trim().replace(/[ \t]*\r?\n/, ' ');

// No paragraph spacing. The run of text stays whole, or each marked word would stand on a line of its own.
const TITLE_RULES: RenderRules = { paragraph: (_node, children) => children };

const titleStyles = memo(
  (color: string) =>
    ({
      root: { width: '100%', margin: 0, color: authoredText },
      textGroup: { textAlign: 'center' },
      text: {
        width: '100%',
        margin: 0,
        padding: 0,
        textAlign: 'center',
        fontWeight: 'bold',
        fontSize: FONT_SIZE,
        color,
      },
    }) as const,
);

const styles = StyleSheet.create({ container: { width: '100%', padding: '5%' } });
