import { PlaceholderContent } from '../../frame/PlaceholderContent';
import type { PageProps } from '../../pageProps';

export function FlashCardsPage({ notion, design }: PageProps<'isActive' | 'onEnd'>) {
  return <PlaceholderContent feature="Flashcards" notion={notion} design={design} />;
}
