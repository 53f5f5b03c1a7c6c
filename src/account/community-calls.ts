/**
 * Shared codes and comments on levels. A level goes by "lesson:", "story:" or "bexi3d:" and its id.
 */
import { communityRequest } from './session-request.ts';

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

export const fetchCommunityLevel = (levelKey: string) =>
  communityRequest<CommunityFeed>('GET', '/api/community/level', { levelKey });

type Feed = { feed: CommunityFeed };

export const shareCode = (levelKey: string, title: string, code: string, note: string) =>
  communityRequest<Feed>('POST', '/api/community/share', { levelKey, title, code, note });

export const postComment = (levelKey: string, title: string, text: string) =>
  communityRequest<Feed>('POST', '/api/community/comment', { levelKey, title, text });

type Queue = { items: ModerationItem[] };

export const fetchModerationQueue = () => communityRequest<Queue>('GET', '/api/teacher/moderation');

export const moderateItem = (kind: string, id: string, approve: boolean) =>
  communityRequest<Queue>('POST', '/api/teacher/moderate', { kind, id, approve });
