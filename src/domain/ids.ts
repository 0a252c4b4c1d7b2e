import ObjectID from 'bson-objectid';
import { z } from 'zod';

const OBJECT_ID = /^[0-9a-f]{24}$/i;
const NOT_AN_ID = 'Not a valid ObjectId';

export const zobjectId = z.string(NOT_AN_ID).regex(OBJECT_ID, NOT_AN_ID);

/** An id that is already an object. */
export const zObjectIdType = z.custom<ObjectID>((value) => value instanceof ObjectID, NOT_AN_ID);

/** An absent value gets a new id at each parse: parse once, never while drawing. */
export const zOptionalObjectId = zobjectId.toLowerCase().default(() => newObjectId());

export const newObjectId = (): string => new ObjectID().toHexString();

/** The creation time that an ObjectId carries. */
export const dateFromObjectId = (id: string): Date => new Date(Number.parseInt(id.slice(0, 8), 16) * 1000);
