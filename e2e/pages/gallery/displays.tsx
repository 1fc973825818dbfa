/*
 * Shows the parts of the kit that mostly display things: messages, pictures, lists, texts and
 * loaders. Pictures are drawn from SVG strings built here, so apart from one address under /media
 * they need no server. Small pieces of local state, changed by Trigger buttons, take a picture
 * from one address to another and make a loader come and go. Loads and presses are reported to the
 * shared event log.
 */
import Clock from 'lucide-react-native/icons/clock';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { View as AnimatableView } from '#/views/components/animation/animatable';
import { CategoryTagIcon } from '#/views/components/icons/CategoryTagIcon';
import { lineIcon } from '#/views/components/icons/icon';
import { SessionIndicatorIcon } from '#/views/components/icons/SessionIndicatorIcon';
import { CachedImage } from '#/views/components/images/CachedImage';
import { LessonPreviewImage } from '#/views/components/images/LessonPreviewImage';
import { SvgFromXml } from '#/views/components/images/SvgFromXml';
import { TrackPreviewImage } from '#/views/components/images/TrackPreviewImage';
import { TriangleShape } from '#/views/components/images/TriangleShape';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { FullScreenLoader } from '#/views/components/loaders/FullScreenLoader';
import { LoaderOverlay } from '#/views/components/loaders/LoaderOverlay';
import { CircleFadeSpinner, FlowSpinner } from '#/views/components/loaders/spinners';
import { Message, Severity } from '#/views/components/messages/Message';
import { ErrorBox, MessageBox } from '#/views/components/messages/MessageBox';
import { MessageToastError, MessageToastSuccess, MessageToastWarning } from '#/views/components/messages/messageToasts';
import { ClampedText } from '#/views/components/text/ClampedText';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';
import { SectionTitle, TitleWithShowMore } from '#/views/components/text/SectionTitle';
import { getElevationStyle } from '#/views/components/theme/elevation';
import { useDesign } from '#/views/components/theme/useDesign';
import { Row, record, Section, say, Trigger } from './kit';

const ClockIcon = lineIcon(Clock);

/**
 * Shared by the two SVGs below. The class gives the style rule in HOSTILE_SVG something to match.
 */
const STAR = '<path class="star" d="M12 2l3 7 7 .6-5.3 4.8 1.6 7.1L12 17.8 5.7 21.5l1.6-7.1L2 9.6 9 9z"/>';
/**
 * Also serves as the icon of a category in the overlays section.
 */
export const STAR_SVG = `<svg viewBox="0 0 24 24">${STAR}</svg>`;

/**
 * Each part leaves a trace if it takes effect: a handler or script that runs sets the page title
 * to "ran", and a style that leaks out hides the whole body or turns other stars crimson. The star
 * itself is ordinary content that can still be drawn.
 */
const HOSTILE_SVG = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" onload="document.title = 'ran'">
  <script>document.title = 'ran'</script><image href="x" onerror="document.title = 'ran'"/>
  <style>.star { fill: crimson } body { display: none }</style>${STAR}</svg>`;

/**
 * Encoding is needed because a bare # would start the URL's fragment and cut the image off at its
 * first colour: "#9ABADF" has to travel as "%239ABADF". The 400 by 300 drawing has the same
 * proportions as the 100 by 75 picture box.
 */
const landscape = (sky: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300"><rect width="400" height="300" fill="${sky}"/><circle cx="300" cy="80" r="40" fill="#FFE19F"/><path d="M0 300L130 110l110 140 60-70 100 120z" fill="#3B3B8D"/></svg>`,
  )}`;

/**
 * Draws one Message per entry of Severity, so a severity added there appears here by itself. The
 * entry's name in lower case is the text: INFO reads "info".
 */
export function Messages() {
  const texts = { title: say('Capsule locked'), description: say('Finish the previous capsule first') };
  return (
    <Section title="Messages">
      <Row>
        {Object.entries(Severity).map(([name, severity]) => (
          <Message key={name} severity={severity} style={styles.shrinking}>
            {say(name.toLowerCase())}
          </Message>
        ))}
      </Row>
      <MessageBox {...texts} />
      <ErrorBox {...texts} />
      <MessageToastSuccess {...texts} />
      <MessageToastWarning {...texts} />
      <MessageToastError {...texts} />
    </Section>
  );
}

/**
 * Puts images with and without a full-size address or a thumbnail next to each other, then inline
 * SVGs, one of them cut off in the middle of a tag. LessonPreviewImage is given no lesson, to show
 * what it draws without one.
 */
export function Pictures() {
  const { mainColor } = useDesign();
  // Recycle changes the address while the same CachedImage stays mounted, as no key changes with
  // it. Whatever the component remembers of the first address must not stop the second from
  // showing, and "loaded" in the log tells that it did.
  const [url, setUrl] = useState('/media/missing.png');
  return (
    <Section title="Pictures">
      <Row>
        <CachedImage
          url={landscape('#9ABADF')}
          thumbnailUrl={landscape('#C4D6EC')}
          accessibilityLabel="Mountains"
          style={styles.picture}
        />
        <CachedImage thumbnailUrl={landscape('#E7A5B9')} style={styles.picture} />
        <CachedImage
          url={url}
          accessibilityLabel="Recycled picture"
          style={styles.picture}
          onLoad={() => record('loaded')}
        />
        <View style={styles.picture}>
          <LessonPreviewImage lesson={undefined} />
        </View>
        <TrackPreviewImage
          track={{ _id: 'track', icons: [{ type: 'site', url: landscape('#8DD9BB') }] }}
          style={styles.track}
        />
        <Trigger text="Recycle" onPress={() => setUrl(landscape('#FFF1D1'))} />
      </Row>
      <Row>
        <SvgFromXml xml={STAR_SVG} fill={mainColor} />
        <View testID="hostile-svg">
          <SvgFromXml xml={HOSTILE_SVG} />
        </View>
        <SvgFromXml xml="<svg><broken" />
        <CategoryTagIcon fill={mainColor} />
        <SessionIndicatorIcon fill={mainColor} style={styles.icon} />
        {(['up', 'right', 'down', 'left', 'up-left', 'up-right', 'down-left', 'down-right'] as const).map(
          (direction) => (
            <TriangleShape key={direction} direction={direction} width={14} height={14} color={mainColor} />
          ),
        )}
      </Row>
    </Section>
  );
}

/**
 * The numbers 1 to 12, used as list items, as keys and as elevation levels.
 */
const LEVELS = Array.from({ length: 12 }, (_, index) => index + 1);

/**
 * Renders the same cards through three configurations of UniversalFlatlist, followed by titles and
 * a text long enough to be clamped at two lines.
 */
export function Lists() {
  const { mainColor } = useDesign();
  // String serves as the key extractor because the items are distinct numbers: 3 gets the key "3".
  // It ignores the index passed after the item.
  const cards = {
    horizontal: true,
    data: LEVELS,
    keyExtractor: String,
    // The item is its own elevation: card 3 gets the shadow of level 3, and pressing its text
    // records "level 3".
    renderItem: ({ item }: { item: number }) => (
      <View style={[styles.card, getElevationStyle(item)]}>
        <IconTextInfo text={`Level ${item}`} onPress={() => record(`level ${item}`)} />
      </View>
    ),
  };
  // Props after the spread win, so the last list shows two cards instead of twelve. The estimated
  // size of 116 is a card's width of 100 plus its margin of 8 on both sides, and has to follow the
  // card style.
  return (
    <Section title="Lists and texts">
      <TitleWithShowMore
        title={say('Shadows')}
        barColor={mainColor}
        nbrOfRemainingItems={5}
        onShowMorePress={() => record('more')}
      />
      <UniversalFlatlist {...cards} testID="shadows" />
      <UniversalFlatlist {...cards} estimatedItemSize={116} useAnimations style={styles.recycling} />
      <UniversalFlatlist {...cards} data={[1, 2]} useBasicView />
      <SectionTitle
        title={say('Safety')}
        subtitle={say('Six capsules')}
        additionalText={say('Until Friday')}
        IconAdditional={ClockIcon}
        barColor={mainColor}
      />
      <IconTextInfo Icon={ClockIcon} text={say('5 min')} />
      <ClampedText numberOfLines={2} lineHeight={20}>
        {'A description that goes on for longer than its card has room for. '.repeat(6)}
      </ClampedText>
    </Section>
  );
}

/**
 * The two boxes of fixed size give the full-screen loader and the overlay a small area to fill.
 */
export function Loaders() {
  const { mainColor } = useDesign();
  // Drives both the overlay and the animated message. AnimatableView stays in the tree and is told
  // through mounted, since removing the element itself would leave it no time to play fadeOutLeft.
  const [isShown, setIsShown] = useState(true);
  return (
    <Section title="Loaders">
      <Row>
        <FlowSpinner color={mainColor} />
        <CircleFadeSpinner color={mainColor} />
        <View style={styles.loader}>
          <FullScreenLoader label="One moment" />
        </View>
        <View style={styles.loader}>
          <LoaderOverlay isVisible={isShown} text="Preparing" loaderColor={mainColor} />
        </View>
        <Trigger text="Come and go" onPress={() => setIsShown(!isShown)} />
      </Row>
      <AnimatableView mounted={isShown} animation="fadeInUp" unmountAnimation="fadeOutLeft">
        <Message severity={Severity.INFO}>Here for now</Message>
      </AnimatableView>
    </Section>
  );
}

/**
 * The recycling list is 72 high: a card's 56 plus its margin of 8 above and below. Without
 * flexGrow 0 it could stretch past that.
 */
const styles = StyleSheet.create({
  shrinking: { maxWidth: '100%' },
  picture: { width: 100, height: 75, borderRadius: 10, backgroundColor: '#F3F3F3' },
  track: { width: 100 },
  icon: { width: 24, height: 24 },
  card: {
    width: 100,
    height: 56,
    margin: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: 'white',
  },
  recycling: { height: 72, flexGrow: 0 },
  loader: { width: 100, height: 110 },
});
