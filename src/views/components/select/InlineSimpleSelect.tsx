/*
 * Lets one value be picked from a list that opens below a bar, with a search and a way to clear if
 * wanted. `InlineSimpleSelect` holds whether it is open, while the chosen value comes from the
 * owner and goes back through `onSelect`. `Menu` holds the search text, filters the options and
 * hands them to `MenuListSimple` or a `CustomMenuList`. Picking an option tells the owner first,
 * then closes the menu and returns the focus to the bar.
 */
import { type ComponentType, type ReactNode, type RefObject, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { searchEqual } from '#/models/helpers/search';
import { useClickOutsideContainer } from '#/views/components/hooks/clickOutsideContainer';
import { useAndroidBackHandler } from '../hooks/useAndroidBackHandler';
import { useDebounce } from '../hooks/useDebounce';
import { InlineSelect } from './InlineSelect';
import { type MenuListProps, MenuListSimple } from './MenuListSimple';
import { NoOptionsDropdown } from './optionRows';
import { menuStyle, NOOP, type SelectOption } from './selectConstants';

export type CustomMenuListProps = MenuListProps & { selectRef: RefObject<View | null>; onClose: () => void };

type Props = Pick<
  MenuListProps,
  'options' | 'selectedOptionValue' | 'searchPlaceholder' | 'noOptionsLabel' | 'renderCell' | 'listContainerStyle'
> & {
  /** Given an empty value when the choice is cleared. */
  onSelect?: (value: string) => void;
  placeholder?: string;
  isSearchable?: boolean;
  isClearable?: boolean;
  fill?: string;
  /** For a `CustomMenuList` that stands in a layer of its own. */
  disableClickOutside?: boolean;
  /**
   * Gets the options already filtered, like `MenuListSimple`, plus the view of the select and a
   * way to close it.
   */
  CustomMenuList?: ComponentType<CustomMenuListProps>;
  /**
   * Where it returns null or undefined, the usual bar is drawn. A custom bar has to offer
   * `onClear` itself, as the cross is then left out; it is undefined while there is nothing to
   * clear.
   */
  CustomSelectRender?: (bar: { selectedOption?: SelectOption; isToggled: boolean; onClear?: () => void }) => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  selectContainerStyle?: StyleProp<ViewStyle>;
  selectBarStyle?: StyleProp<ViewStyle>;
  selectPlaceholderStyle?: StyleProp<TextStyle>;
  listStyle?: StyleProp<ViewStyle>;
};

const SEARCH_PAUSE_MS = 500;

/** A select for one choice. Its list opens over its later siblings. */
export function InlineSimpleSelect(props: Props) {
  const { options = [], selectedOptionValue = '', onSelect = NOOP, CustomSelectRender: renderBar } = props;
  const selectRef = useRef<View>(null);
  const barRef = useRef<View>(null);
  const [isToggled, setIsToggled] = useState(false);
  const close = () => setIsToggled(false);
  // The ref holds the whole select, so a press on the bar is not outside and is left to
  // `onToggle`. A press outside calls `close`, not `returnToBar`, so it does not pull the focus
  // back.
  useClickOutsideContainer({ ref: selectRef, callback: isToggled && !props.disableClickOutside ? close : undefined });

  // The focus must not vanish with the row that had it.
  const returnToBar = () => {
    close();
    barRef.current?.focus();
  };

  const selectedOption = options.find(({ value }) => value === selectedOptionValue);
  // Depends on the value, not on the option found, so a value missing from the options can still
  // be cleared.
  const onClear = props.isClearable && selectedOptionValue ? () => onSelect('') : undefined;

  return (
    <View ref={selectRef} style={[isToggled && styles.open, props.containerStyle]}>
      <InlineSelect
        barRef={barRef}
        placeholder={selectedOption?.label ?? props.placeholder}
        fill={props.fill}
        isToggled={isToggled}
        onToggle={() => setIsToggled(!isToggled)}
        onClear={onClear}
        CustomSelectRender={renderBar?.({ selectedOption, isToggled, onClear })}
        containerStyle={props.selectContainerStyle}
        barStyle={[onClear && styles.chosenBar, props.selectBarStyle]}
        placeholderStyle={[onClear && styles.chosenText, props.selectPlaceholderStyle]}
      >
        <Menu {...props} selectRef={selectRef} onClose={returnToBar} />
      </InlineSelect>
    </View>
  );
}

/** Mounted while the select is open, so that each opening starts with an empty search. */
function Menu({ selectRef, onClose, ...props }: Props & Pick<CustomMenuListProps, 'selectRef' | 'onClose'>) {
  const { options = [], selectedOptionValue, noOptionsLabel, CustomMenuList } = props;
  const [searchText, setSearchText] = useState('');
  // The field shows `searchText` at once, while the list is filtered by this later copy.
  const wanted = useDebounce(searchText, SEARCH_PAUSE_MS);
  useAndroidBackHandler(() => {
    onClose();
    // Marks the press as handled, so that it closes the menu and does not also leave the screen.
    return true;
  });

  // Stands below the hooks, which must run on each render. There is no `MenuListSimple` around the
  // notice here, so it needs `menuStyle` to be placed. A search without matches goes on to the
  // list instead, which keeps its search bar.
  if (options.length === 0) return <NoOptionsDropdown noOptionsLabel={noOptionsLabel} style={menuStyle} />;

  // `extraData` makes the list draw its rows again when the choice changes but the options do not.
  // Without `isSearchable`, `onSearch` stays undefined and the search bar is left out.
  const list: MenuListProps = {
    options: wanted ? options.filter(({ label }) => searchEqual(label, wanted)) : options,
    selectedOptionValue,
    extraData: selectedOptionValue,
    onSelectOption(value) {
      props.onSelect?.(value);
      onClose();
    },
    searchValue: searchText,
    onSearch: props.isSearchable ? setSearchText : undefined,
    searchPlaceholder: props.searchPlaceholder,
    renderCell: props.renderCell,
    noOptionsLabel,
    style: props.listStyle,
    listContainerStyle: props.listContainerStyle,
  };
  return CustomMenuList ? (
    <CustomMenuList {...list} selectRef={selectRef} onClose={onClose} />
  ) : (
    <MenuListSimple {...list} />
  );
}

const styles = StyleSheet.create({
  open: { zIndex: 10 },
  chosenBar: { borderWidth: 2 },
  chosenText: { fontWeight: '700' },
});
