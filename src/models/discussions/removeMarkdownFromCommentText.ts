/** A stored text for a preview: a link to a user becomes "@name", one to a lesson or a tip "[title]". */
export const removeMarkdownFromCommentText = (text: string | undefined) =>
  (text ?? '').replace(/\[([^\]]*)\]\(user-[^)]*\)/g, '@$1').replace(/\[([^\]]*)\]\((?:lesson|tips)-[^)]*\)/g, '[$1]');
