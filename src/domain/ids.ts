import ObjectID from 'bson-objectid';
import { z } from 'zod';

const OBJECT_ID = /^[0-9a-f]{24}$/i;

export const zobjectId = z.string().regex(OBJECT_ID, 'Not a valid ObjectId');

/** An id that is already an object. */
export const zObjectIdType = z.custom<ObjectID>((value) => value instanceof ObjectID, 'Not a valid ObjectId');

/** Makes a new id at each parse of an absent value: parse once, never while drawing. */
export const zOptionalObjectId = zobjectId.toLowerCase().default(() => newObjectId());

export const newObjectId = (): string => new ObjectID().toHexString();

/** The creation time that an ObjectId carries. */
export const dateFromObjectId = (id: string): Date => new Date(Number.parseInt(id.slice(0, 8), 16) * 1000);
