import { View } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { boxPart } from '../markdownStyles';
import type { RenderRule, RenderRules } from '../ruleTypes';

const list: RenderRule = (_node, children, { styles }) => (
  <View role="list" style={boxPart(styles.list)}>
    {children}
  </View>
);

export const listRules = {
  bullet_list: list,
  ordered_list: list,
  list_item: (_node, children, { ancestors, index, styles }) => {
    const content = <View style={boxPart(styles.unorderedListItemTextContainer)}>{children}</View>;

    if (ancestors.some(({ type }) => type === 'bullet_list')) {
      const depth = Math.min(3, Math.floor(ancestors.length / 2) - 1);
      return (
        <View role="listitem" style={boxPart(styles.unorderedListContainer)}>
          <View
            testID="bullet"
            style={[boxPart(styles.unorderedListItem), boxPart(styles[`unorderedListItemDepth${depth}`])]}
          />
          {content}
        </View>
      );
    }

    const number = Number(ancestors[0]?.attributes.start ?? 1) + index;
    return (
      <View role="listitem" style={boxPart(styles.listOrderedItem)}>
        <Text style={[{ flexShrink: 0, paddingRight: 4 }, styles.listOrderedItemIcon]}>{number}.</Text>
        {content}
      </View>
    );
  },
} satisfies RenderRules;
