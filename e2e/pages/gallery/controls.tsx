/*
 * Lays out the buttons, form fields and selects of the kit, with their usual, disabled, loading
 * and error states side by side. State lives in the section components and is passed down as
 * props, so a control changes only when its callback has reached the section. Button presses go to
 * the shared event log instead. Texts wrapped in say grow with `?long`, while bare ones keep their
 * length.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { FilterValue } from '#/models/filters/filterKeys';
import { Button } from '#/views/components/buttons/Button';
import { CloseButton } from '#/views/components/buttons/CloseButton';
import { IconButton } from '#/views/components/buttons/IconButton';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { RoundFloatingButton } from '#/views/components/buttons/RoundFloatingButton';
import { FilterItemList } from '#/views/components/filters/FilterItemList';
import { LESSON_TYPES_DESKTOP_FILTERS_LIST } from '#/views/components/filters/lessonTypesData';
import { BouncyCheckbox } from '#/views/components/form/BouncyCheckbox';
import { CheckBox, CheckBoxWithContentOnCheck, Radio, Toggle } from '#/views/components/form/CheckBox';
import { LabeledTextInput } from '#/views/components/form/LabeledTextInput';
import { lineIcon } from '#/views/components/icons/icon';
import { SearchField } from '#/views/components/search/SearchField';
import { SearchInput } from '#/views/components/search/SearchInput';
import { InlineSelect } from '#/views/components/select/InlineSelect';
import { InlineSimpleSelect } from '#/views/components/select/InlineSimpleSelect';
import { Text } from '#/views/components/text/Text';
import { useDesign } from '#/views/components/theme/useDesign';
import { Row, record, Section, say } from './kit';

/**
 * Made once at load so that the icon keeps the same component type from render to render. STATUSES
 * reads it at load too, so it has to be declared before that list.
 */
const PlusIcon = lineIcon(Plus);

/**
 * Spreads two sets of shared props over the buttons and varies one thing at a time: an icon,
 * disabled, loading, outlined or small.
 */
export function Buttons() {
  const design = useDesign();
  const { mainColor, mainColorText } = design;
  // The buttons share one event, so the log tells that a press came through but not which button
  // sent it.
  const onPress = () => record('pressed');
  // The disabled and loading buttons get this onPress as well, so a press that they let through
  // would appear in the log.
  const filled = { bgColor: mainColor, textColor: mainColorText, btnStyle: styles.button, onPress };
  const floating = { Icon: PlusIcon, btnColor: mainColor, iconColor: mainColorText, onPress };
  return (
    <Section title="Buttons">
      <Row>
        <RoundedButton {...filled} text={say('Start')} />
        <RoundedButton {...filled} text={say('Add')} Icon={PlusIcon} />
        <RoundedButton {...filled} text={say('Locked')} disabled />
        <RoundedButton {...filled} text="Send" isLoading loadingText={say('Sending')} />
        <RoundedButton
          text={say('Later')}
          variant="outlined"
          textColor={mainColor}
          btnStyle={styles.button}
          onPress={onPress}
        />
      </Row>
      <Row>
        <Button label="Continue" bgColor={mainColor} textColor={mainColorText} onPress={onPress} />
        <Button label="Save" isLoading bgColor={mainColor} mainColor={mainColorText} />
        <LinkButton text="Forgotten?" textColor={mainColor} onPress={onPress} />
      </Row>
      <Row>
        <RoundFloatingButton {...floating} accessibilityLabel="New tip" />
        <RoundFloatingButton {...floating} small accessibilityLabel="New comment" />
        <IconButton Icon={PlusIcon} accessibilityLabel="More" fill={mainColor} onPress={onPress} />
        <CloseButton design={design} onPress={onPress} />
      </Row>
    </Section>
  );
}

/**
 * Controls that take the same spread props share one state, so a change made in one must show in
 * the other.
 */
export function Fields() {
  const { mainColor } = useDesign();
  // One text behind both SearchInput and SearchField: typing in either fills the two. The input
  // with the fixed value "safety" stays apart from it.
  const [text, setText] = useState('');
  // Shared by the checkbox with content and the toggle, which therefore switch together.
  const [isOn, setIsOn] = useState(false);
  // Holds the value of the chosen radio. Each radio compares it with its own value, so picking
  // "large" unchecks "small" without further code.
  const [size, setSize] = useState('small');
  const search = { value: text, onChange: setText, onReset: () => setText('') };
  // Flips the value seen by the current render and ignores whatever the control passes to onCheck.
  const flip = { isChecked: isOn, fill: mainColor, onCheck: () => setIsOn(!isOn) };
  return (
    <Section title="Fields">
      <LabeledTextInput label={say('E-mail')} placeholder="name@example.com" mainColor={mainColor} />
      <LabeledTextInput label="Code" defaultValue="12" error errorMessage={say('This code is too short')} />
      <LabeledTextInput label="Comment" multiline mainColor={mainColor} />
      <SearchInput {...search} />
      <SearchInput value="safety" isLoading loaderColor={mainColor} />
      <SearchField {...search} />
      <CheckBoxWithContentOnCheck {...flip} label={say('Remind me')}>
        <Text>Every Monday</Text>
      </CheckBoxWithContentOnCheck>
      <Toggle {...flip} label={say('Notifications')} />
      <Row>
        <CheckBox label="Some" isChecked useMinusIcon />
        <CheckBox label="Read only" isChecked isReadOnly />
        {['small', 'large'].map((value) => (
          <Radio
            key={value}
            label={value}
            value={value}
            isChecked={size === value}
            fill={mainColor}
            onCheck={setSize}
          />
        ))}
      </Row>
      <BouncyCheckbox text={say('Check the stock')} fillColor={mainColor} />
      <BouncyCheckbox text="Open the shop" fillColor={mainColor} isChecked disabled />
    </Section>
  );
}

/**
 * Each name serves as both value and label of its option, so the names must stay distinct.
 */
const MONTHS = ['January', 'February', 'March', 'April', 'May', 'June', 'July', 'August'];

/**
 * Built when the module loads, so say has already read the query string by then. The last option
 * has neither colour nor icon, which shows how a bare row lines up with the decorated ones.
 */
const STATUSES = [
  { value: 'accepted', label: say('Accepted'), color: '#12875D', Icon: PlusIcon },
  { value: 'refused', label: say('Refused'), color: '#B03559', Icon: PlusIcon },
  { value: '', label: 'Unknown' },
];

/**
 * Covers a searchable list, one with coloured options, one without options, a bare count and a
 * filter list. The section is raised with onTop so that an open list can lie over the sections
 * that follow it. The count of 120 tries three digits in the badge.
 */
export function Selects() {
  const design = useDesign();
  const [month, setMonth] = useState('');
  // Must be the value of one of STATUSES for the select to open with a choice already made.
  const [status, setStatus] = useState('accepted');
  // Null until onFilterChange delivers a value. The pastille depends on the filter's value, not on
  // what is selected: it shows where that value includes "onsite".
  const [types, setTypes] = useState<FilterValue | null>(null);
  return (
    <Section title="Selects" onTop>
      <InlineSimpleSelect
        placeholder="Month"
        options={MONTHS.map((label) => ({ value: label, label }))}
        selectedOptionValue={month}
        onSelect={setMonth}
        isSearchable
        isClearable
        searchPlaceholder="Find a month"
        noOptionsLabel="No such month"
      />
      <InlineSimpleSelect placeholder="Status" options={STATUSES} selectedOptionValue={status} onSelect={setStatus} />
      <InlineSimpleSelect placeholder="Trainer" noOptionsLabel="No trainers yet" />
      <InlineSelect placeholder={say('Groups')} nbSelected={120} fill={design.mainColor} />
      <FilterItemList
        filters={LESSON_TYPES_DESKTOP_FILTERS_LIST}
        activeValue={types}
        onFilterChange={setTypes}
        design={design}
        selectAllLabel={say('All learning types')}
        showItemPastille={({ value }) => value.includes('onsite')}
      />
    </Section>
  );
}

/**
 * The maximum width keeps a button with a stretched text inside its row.
 */
const styles = StyleSheet.create({ button: { maxWidth: '100%', paddingHorizontal: 18 } });
