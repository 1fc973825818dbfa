import { getNotionImage } from '#/models/chapters/chapterImages';
import { getNotionContent, getNotionName } from '#/models/chapters/notions';
import { TipArticleView } from '../../frame/TipArticleView';
import type { PageProps } from '../../pageProps';

export function TextContentPage({ notion, design, isActive }: PageProps<'isActive'>) {
  return (
    <TipArticleView
      design={design}
      isActive={isActive}
      title={getNotionName(notion)}
      content={getNotionContent(notion)}
      imageUrl={getNotionImage(notion, 'site')}
      thumbnailImageUrl={getNotionImage(notion, 'mobile')}
      isImageDisabled={notion.iconsDisabled}
    />
  );
}
