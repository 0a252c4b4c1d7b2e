// Not part of the library's index: the calendar's rules would load with every screen.

export * from './events/pendingEvents';
export * from './events/recurrence/dates';
export * from './events/recurrence/move';
export * from './events/recurrence/validation';
export * from './events/updateEvent';
export * from './tickets/formTicket';
