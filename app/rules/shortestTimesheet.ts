/** In minutes. Shorter work gets no timesheet. */
export const shortestTimesheet = 15;
