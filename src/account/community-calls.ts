/**
 * Shared codes and comments on levels. Level keys are "lesson:", "story:" or "bexi3d:" and an id.
 */
import { asRecordList } from '../kit/storage.ts';
import { communityRequest, reading } from './session-request.ts';

/** What children have shared on one level. */
export interface CommunityFeed {
  shares: SharedCode[];
  comments: LevelComment[];
}

export interface SharedCode {
  id: string;
  /** The author's name. */
  name: string;
  /** "pending" until a teacher has approved it. */
  status: string;
  note: string;
  code: string;
}

export interface LevelComment extends Pick<SharedCode, 'id' | 'name' | 'status'> {
  text: string;
}

/** What waits for a teacher's approval: a shared code with its note, or a comment. */
export interface ModerationItem {
  /** "share" or "comment". */
  kind: string;
  id: string;
  name: string;
  /** The level's title. */
  title: string;
  levelKey: string;
  /** When it was sent, in milliseconds. */
  at: number;
  note?: string;
  code?: string;
  text?: string;
}

const feedOf = (value: { shares?: unknown; comments?: unknown } | undefined): CommunityFeed => ({
  shares: asRecordList(value?.shares) as unknown as SharedCode[],
  comments: asRecordList(value?.comments) as unknown as LevelComment[],
});

export const fetchCommunityLevel = (levelKey: string) =>
  reading(communityRequest<object>('GET', '/api/community/level', { levelKey }), feedOf);

const addToFeed = (path: string, fields: Record<string, string>) =>
  reading(communityRequest<{ feed?: object }>('POST', path, fields), ({ feed }) => ({
    feed: feedOf(feed),
  }));

export const shareCode = (levelKey: string, title: string, code: string, note: string) =>
  addToFeed('/api/community/share', { levelKey, title, code, note });

export const postComment = (levelKey: string, title: string, text: string) =>
  addToFeed('/api/community/comment', { levelKey, title, text });

const itemsOf = ({ items }: { items?: unknown }) => ({
  items: asRecordList(items) as unknown as ModerationItem[],
});

export const fetchModerationQueue = () =>
  reading(communityRequest<object>('GET', '/api/teacher/moderation'), itemsOf);

export const moderateItem = (kind: string, id: string, approve: boolean) =>
  reading(
    communityRequest<object>('POST', '/api/teacher/moderate', { kind, id, approve }),
    itemsOf,
  );
