import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';

export function AccountMergeBanner() {
  return <InlinePlaceholder feature="Merging your accounts" />;
}
