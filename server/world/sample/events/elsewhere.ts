import { inDays, lasting, onNext, SATURDAY } from '../dates';
import { gleisNeun, greatLakes } from '../organizations';
import { railwayArch, sugarBeach } from '../places';
import { defineEvent } from './defineEvent';

const BERLIN = 'Europe/Berlin';
const TORONTO = 'America/Toronto';

/** An event that can't go live before its organization takes payments. */
export const nachtzug = () =>
  defineEvent('nachtzug', {
    name: 'Nachtzug',
    shortDescription: 'Eight hours without a stop',
    groupId: gleisNeun._id,
    status: 'draft',
    ...lasting(onNext(SATURDAY, 23, { zone: BERLIN }), 8),
    timezone: BERLIN,
    ...railwayArch,
    accentColor: '#FF4D2E',
    tickets: [{ name: 'Entry', price: 15, quantityAvailable: 300 }],
  });

const onTheLake = { groupId: greatLakes._id, timezone: TORONTO, ...sugarBeach };

export const shoreline = () =>
  defineEvent('shoreline', {
    name: 'Shoreline',
    shortDescription: 'One beach, three stages, the whole city',
    ...onTheLake,
    ...lasting(inDays(-45, 15, TORONTO), 8),
    accentColor: '#2EC4B6',
    tickets: [{ name: 'Entry', price: 1, quantityAvailable: 1 }],
  });

export const lakeWalk = () =>
  defineEvent('lake-walk', {
    name: 'Lake Walk & Cocoa',
    shortDescription: 'An hour along the water with people you will like',
    ...onTheLake,
    ...lasting(inDays(3, 16, TORONTO), 2),
    accentColor: '#8ECAE6',
    tickets: [{ name: 'Entry', price: 0, quantityAvailable: 60 }],
  });
