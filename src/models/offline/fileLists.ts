/*
 * Filters and sorts the offline files for display or clean-up, and writes their sizes for people.
 * The lists accept any collection of files, which `toList` turns into an array first.
 */
import type { Id } from '#/models/types';
import { type Collection, toList } from '../helpers/collections';
import { sortByNumber } from '../helpers/comparators';
import { memo } from '../helpers/memo';
import type { OfflineFile } from './offlineFile';

type Files = Collection<OfflineFile>;

export const getNonPriorityFiles = memo((files: Files): readonly OfflineFile[] =>
  toList(files).filter(({ priority }) => !priority),
);

export const getPriorityFiles = memo((files: Files): readonly OfflineFile[] =>
  toList(files).filter(({ priority }) => priority),
);

/**
 * The largest come first unless the order is 'asc'.
 */
export const sortFilesBySize = memo((files: Files, order: 'asc' | 'desc' = 'desc'): readonly OfflineFile[] =>
  sortByNumber(toList(files), ({ size }) => size, order === 'asc' ? 'ASC' : 'DESC'),
);

export const getAllFilesWithId = (files: Files, id: Id) => getAllFilesWithIds(files, [id]);

/** The files that at least one of these lessons, tracks or designs uses. */
export function getAllFilesWithIds(files: Files, ids: readonly Id[]): readonly OfflineFile[] {
  // A set keeps each lookup quick however many ids are asked for; a file with several wanted
  // owners still appears once.
  const wanted = new Set(ids);
  return toList(files).filter((file) => file.ids.some((id) => wanted.has(id)));
}

const SIZE_UNITS = ['kB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

/** 1,500,000 is "1.5 MB". */
export function getHumanFileSize(bytes: number): string {
  if (Math.abs(bytes) < 1000) return `${bytes} B`;
  let value = bytes / 1000;
  let unit = 0;
  // 1,500,000 enters as 1500 kB and is divided once more, to 1.5 MB. The last unit has no
  // successor, so larger values stay in it.
  for (; Math.abs(value) >= 1000 && unit < SIZE_UNITS.length - 1; unit++) value /= 1000;
  return `${value.toFixed(1)} ${SIZE_UNITS[unit]}`;
}
