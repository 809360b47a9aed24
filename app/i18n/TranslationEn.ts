import { WebDashboard } from '#/core/WebDashboard';

// The reference table: its keys and placeholders are what the compiler allows in `t`, and its texts stand in
// where another language lacks one. How to add a text: docs/texts.md.
export const translate = {
  translation: {
    // Names of controls that show no text, read out by screen readers.
    accessibility: {
      switch_camera: 'Switch camera',
      show_my_location: 'Show my location',
      dialog: 'Dialog',
      loading: 'Loading',
      refresh: 'Refresh',
      more_options: 'More options',
      select_country: 'Select country',
      row_actions: 'Actions',
      bold: 'Bold',
      italic: 'Italic',
      link: 'Link',
      task_list: 'Task list',
      headings: 'Headings',
      heading: 'Heading {{level}}',
      code: 'Code',
      underline: 'Underline',
      strike: 'Strikethrough',
      quote: 'Quote',
      ordered_list: 'Numbered list',
      bullet_list: 'Bulleted list',
      indent: 'Indent',
      outdent: 'Outdent',
      redo: 'Redo',
      attach_media: 'Attach photos or videos',
      remove_attachment: 'Remove attachment',
      open_photo: 'Open photo',
      play_video: 'Play video',
      add_reaction: 'Add reaction',
      message_sending: 'Sending',
      message_sent: 'Sent',
      unread: '{{label}}, unread',
    },
    notification_channels: {
      leaveRequest: 'Leave Requests',
      shifts: 'Scheduling',
      messages: 'Messaging',
      timesheets: 'Timesheets',
      others: 'Others',
    },
    access_roles: {
      owner: {
        name: 'Owner',
        description: 'Full access to everything in the workspace, its settings and its people.',
      },
      schedule_manager: {
        name: 'Schedule Manager',
        description: 'Plans and publishes the shifts of the schedules they manage.',
      },
      payroll_admin: {
        name: 'Payroll Admin',
        description: 'Approves, edits and exports the timesheets of the whole team.',
      },
      employee: {
        name: 'Employee',
        description: 'Sees their schedule, clocks in and out, and asks for leave.',
      },
      contractor: {
        name: 'Contractor',
        description: 'Works single shifts and sees only what belongs to them.',
      },
    },
    unfinished: 'Unfinished',
    home: 'Home',
    planning: 'Scheduler',
    schedule: 'Schedule',
    schedule_plural: 'Schedules',
    scheduleWithCount: '{{count}} schedule',
    scheduleWithCount_plural: '{{count}} schedules',
    search: 'Search',
    language: 'Language',
    login: 'Sign In',
    signup: 'Sign up for Free',
    logout: 'Sign Out',
    get_started: 'Get started',
    next: 'Next',
    english: 'English',
    french: 'French',
    vietnamese: 'Vietnamese',
    spanish: 'Spanish',
    german: 'German',
    agree: 'Agree',
    cancel: 'Cancel',
    canceled: 'Canceled',
    profile: 'Profile',
    timeline: 'Timeline',
    edit: 'Edit',
    withdraw: 'Withdraw',
    done: 'Done',
    save: 'Save',
    discard: 'Discard',
    unpaid_break: 'Unpaid Break',
    auto_deducted: 'Auto deducted',
    manually_added: 'Manually added',
    total: 'Total',
    confirm: 'Confirm',
    confirmed: 'Confirmed',
    cannot_work: 'Cannot Work',
    assignee: 'Assignee',
    due_date: 'Due date',
    priority: 'Priority',
    new_task: 'New task',
    name: 'Name',
    first_name: 'First name',
    last_name: 'Last name',
    full_name: 'Full Name',
    description: 'Description',
    yesterday: 'Yesterday',
    today: 'Today',
    today_short: 'Today',
    tomorrow: 'Tomorrow',
    next_week: 'Next week',
    none: 'None',
    dark_mode: 'Dark Mode',
    preference: 'Preference',
    preference_plural: 'Preferences',
    notifications: 'Notifications',
    good_morning: 'Good morning',
    good_afternoon: 'Good afternoon',
    good_evening: 'Good evening',
    send: 'Send',
    something_went_wrong: 'Something went wrong! Please try again later.',
    network_error: 'Something went wrong! Check your internet connection and try again',
    on: 'On',
    off: 'Off',
    system: 'System',
    back: 'Back',
    shift: 'Shift',
    shift_plural: 'Shifts',
    shiftWithCount: '{{count}} shift',
    shiftWithCount_plural: '{{count}} shifts',
    at: 'at',
    at_time: 'at',
    from: 'From',
    to: 'To',
    until: 'Until',
    duration: 'Duration',
    time_off: 'Time Off',
    start_time: 'Start Time',
    end_time: 'End Time',
    address: 'Physical address',
    add_new: 'Add new',
    employee: 'Employee',
    employee_plural: 'Employees',
    employeeWithCount: '{{count}} employee',
    employeeWithCount_plural: '{{count}} employees',
    weekly: 'Weekly',
    biweekly: 'Bi-weekly',
    monthly: 'Monthly',
    default: 'Default',
    member: 'Member',
    member_plural: 'Members',
    add: 'Add',
    add_more: 'Add more',
    approved: 'Approved',
    personWithCount: '{{count}} person',
    personWithCount_plural: '{{count}} people',
    approve: 'Approve',
    approve_outdated: '{{names}}: something was changed in the meantime. Please check it before you approve',
    processed: 'Processed',
    finished: 'Finished',
    finish: 'Finish',
    comment: 'Comment',
    comment_plural: 'Comments',
    commentWithCount: '{{count}} comment',
    commentWithCount_plural: '{{count}} comments',
    date: 'Date',
    date_plural: 'Dates',
    note: 'Note',
    note_plural: 'Notes',
    note_placeholder: '+ Add note...',
    timesheet: 'Timesheet',
    timesheet_plural: 'Timesheets',
    delete: 'Delete',
    leaves: 'Leaves',
    leave_request: 'Leave request',
    leave_request_plural: 'Leave requests',
    starting: 'Starting',
    starts: 'Starts',
    ends: 'Ends',
    reason: 'Reason',
    unpaid: 'Unpaid',
    paid: 'Paid',
    rejected: 'Rejected',
    reject: 'Reject',
    round: 'Round',
    leave: 'Leave',
    submit: 'Submit',
    resubmit: 'Resubmit',
    claim: 'Claim',
    channel: 'Channel',
    publish: 'Publish',
    announcement: 'Announcement',
    phone: 'Phone Number',
    email: 'Email',
    position: 'Position',
    position_plural: 'Positions',
    draft: 'Draft',
    opening: 'Opening',
    pending: 'Pending',
    awaiting_approval: 'Awaiting Approval',
    awaiting_to_confirm: 'Awaiting To Confirm',
    sent: 'Sent',
    not_set: 'Not Added',
    others: 'Others',
    other: 'Other',
    details: 'Details',
    apply: 'Apply',
    reset: 'Reset',
    clear: 'Clear',
    repeat: 'Repeat',
    all: 'All',
    status: 'Status',
    create: 'Create',
    clockin: 'Clock In',
    clockout: 'Clock Out',
    start_break: 'Start Break',
    end_break: 'End Break',
    today_shift: 'TODAY SHIFT',
    unscheduled_shift: 'UNSCHEDULED SHIFT',
    unscheduled: 'Unscheduled',
    filter: 'Filter',
    select: 'Select',
    created_at: 'Created at',
    updated_at: 'Updated at',
    inbox: 'Inbox',
    team_shifts: 'Team Shifts',
    my_shifts: 'My Shifts',
    channel_purpose_na: 'Channel purpose: N/A',
    join_now: 'Join Now',
    invite: 'Invite',
    photo: 'Photo',
    upload: 'Upload',
    term_description: 'By continuing, you agree to ',
    our_terms_and_policies: 'our terms and policies',
    on_leave: 'On leave',
    unavailable: 'Unavailable',
    preferred_working_time: 'Preferred',
    all_day: 'All Day',
    on_shift: 'On Shift',
    on_break: 'On Break',
    scheduled: 'Scheduled',
    join_code: 'Join Code',
    copy: 'Copy',
    copied: 'Copied',
    tap_to_copy: 'Tap to copy',
    calendar: 'Calendar',
    message: 'Message',
    awards: 'Badges',
    disabled: 'Disabled',
    skip: 'Skip',
    menu: 'Menu',
    all_employees: 'All Employees',
    open_shift_description: 'Open shifts can be claimed by anyone in your team once published.',
    new_position_placeholder: 'Search or add a new position',
    all_schedules: 'All schedules',
    all_positions: 'All positions',
    all_statuses: 'All statuses',
    oops: 'Oops!',
    allow: 'Allow',
    and: 'and',
    time: 'Time',
    sample_data: 'Sample data',
    manager: 'Manager',
    accept: 'Accept',
    refused: 'Refused',
    select_all: 'Select all',
    deselect_all: 'Deselect all',
    shift_offer: 'Shift offer',
    shift_swap: 'Shift swap offer',
    no_data: 'No Data',
    maybe_later: 'Maybe later',
    archive: 'Archive',
    archived: 'Archived',
    unarchive: 'Unarchive',
    active: 'Active',
    missing_info: 'Missing info',
    you: 'You',
    close: 'Close',
    read_all: 'Read all',
    mark_all_as_read: 'Read all ({{count}})',
    late: 'Late',
    absent: 'Absent',
    feedback: 'Feedback',
    thankyou: 'Thank you',
    open_settings: 'Open settings',
    refetch: 'Refetch',
    attendance_tracking: 'Attendance Tracking',
    warning: 'Warning',
    continue: 'Continue',
    job_site: 'Job site',
    job_site_plural: 'Job sites',
    reactions: 'Reactions',
    seen_by: 'Seen by',
    logged_from: 'Logged from',
    manually: 'Manually',
    web_version: 'Web Version',
    yes: 'Yes',
    no: 'No',
    session_expired: 'Session Expired!',
    session_expired_message: 'Please sign in again to continue',
    got_it: 'Got it',
    call_this_number: 'Call this number',
    '24_hour_time': '24-Hour Time',
    shift_countdown_timer: 'Shift Countdown Timer',
    open_in_maps: 'Open in Maps',
    closer: 'Closer',
    earlier: 'Earlier',
    later: 'Later',
    shorter: 'Shorter',
    longer: 'Longer',
    before: 'Before',
    after: 'After',
    no_changes: 'No changes',
    retry: 'Retry',
    load_failed: 'Could not be loaded.',
    load_more_failed: 'Could not load more.',
    load_failed_offline: 'Cannot load data. Make sure that Wifi or mobile data is turned on, then try again',
    load_failed_no_access: 'You are not authorized to access this item or it is already deleted',
    load_photo_failed: 'Failed to load photo.',
    not_supported: 'Not supported',
    keep_editing: 'Keep editing',
    discard_input: 'What you have entered will be lost.',
    google_calendar: 'Google Calendar',
    iphone_calendar: 'iPhone Calendar',
    open_url_failed: 'Failed to open {{url}}',
    kiosk_pin_code: 'Kiosk Pin Code',
    invalid: 'Invalid',
    public_holiday: 'Public Holiday',
    closed_business: 'Closed Business',
    suggested: 'Suggested',
    message_removed: 'This message was removed',
    contacts_not_invited: 'Not invited, because the email address is invalid or used twice: {{names}}',
    contacts: 'Contacts',
    no_contacts_found: 'No Contacts Found',
    birthday: 'Birthday',
    confirmation: 'Confirmation',
    chats: 'Chats',
    message_board: 'Message board',
    message_board_plural: 'Message boards',
    acknowledged: 'Acknowledged',
    undo: 'Undo',
    private: 'Private',
    title: 'Title',
    subscriber: 'Subscriber',
    subscriber_plural: 'Subscribers',
    acknowledgement: 'Acknowledgement',
    acknowledgement_plural: 'Acknowledgements',
    see_more: 'See more',
    complete: 'Complete',
    completed: 'Completed',
    task_details: 'Task Details',
    sub_tasks: 'Sub-Tasks',
    step_indicator: 'Step {{step}} of {{total}}',

    form: {
      date_time_field: {
        date_picker_title: 'Or select a custom date',
      },
      schedule_select: {
        empty: {
          title: 'No Schedules',
          body: 'You have not been assigned to any schedules. Please reach out to your manager for further information.',
        },
        of_employee: 'Listed below are the schedules of {{employeeName}}',
      },
      group_select: {
        user_groups: 'Employee Positions',
        team_groups: 'Team Positions',
        recommended_groups: 'Recommended Positions',
        add_position: 'Add position',
      },
      job_site_select: {
        description:
          'Job sites are working locations. They are useful when you schedule employees who travel to different places to work.',
      },
      select_field: {
        empty: 'No items here yet.',
      },
      recurrence_input: {
        not_repeat: 'Does not repeat',
        repeat_end_on: 'Repeat Ends On',
        end_on: 'End on',
        not_end: 'Does not end',
        after_number_occurences: 'After a number of occurrences',
        on_date: 'On date',
        on_a_date: 'On a date',
        same_day_each_month: 'On same day each month',
        every_day: 'Every day',
        every_week: 'Every week',
        every_2_weeks: 'Every 2 weeks',
        every_month: 'Every month',
        every_year: 'Every year',
        after_occurences: 'After {{count}} occurrence',
        after_occurences_plural: 'After {{count}} occurrences',
        every_days: 'Every {{count}} days',
        every_weeks: 'Every {{count}} weeks',
        every_months: 'Every {{count}} months',
        every_years: 'Every {{count}} years',
        month_day: 'day {{day}}',
      },
      rich_text_input: {
        link_placeholder: 'Web address',
        insert_link: 'Insert',
        not_read: 'The text could not be read. Please try again.',
      },
      validations: {
        string: {
          nonEmpty: {
            short: 'Required',
            long: 'Please enter a {{fieldName}}',
          },
          email: {
            short: 'Invalid',
            long: 'Please enter a valid {{fieldName}}',
          },
          phone: {
            short: 'Invalid',
            long: 'Please enter a valid {{fieldName}}',
          },
        },
        option: {
          nonNone: {
            short: 'Required',
            long: 'Please select a {{fieldName}}',
          },
        },
        array: {
          nonEmpty: {
            short: 'Required',
            long: 'Please select at least a {{fieldName}}',
          },
        },
        int: {
          greater_than: {
            short: 'Must be greater than {{number}}',
            long: '{{fieldName}} must be greater than {{number}}',
          },
          less_than: {
            short: 'Must be less than {{number}}',
            long: '{{fieldName}} must be less than {{number}}',
          },
        },
      },
      employee_select: {
        of_schedule: 'Listed below are the employees of {{scheduleName}} schedule',
      },
    },

    flash_message: {
      success: {
        description: {
          added: '{{model}} added',
          created: '{{model}} created',
          saved: '{{model}} saved',
          updated: '{{model}} updated',
          deleted: '{{model}} deleted',
          approved: '{{model}} approved',
          approved_plural: '{{model}} approved',
          rejected: '{{model}} rejected',
          unlocked: '{{model}} unlocked',
          submitted: '{{model}} submitted',
          claimed: '{{model}} claimed',
          withdrawn: '{{model}} withdrawn',
          canceled: '{{model}} canceled',
          confirmed: '{{model}} confirmed',
          finished: '{{model}} finished',
          published: '{{model}} published',
          published_plural: '{{model}} published',
          copied: '{{model}} copied',
          copied_plural: '{{model}} copied',
          invited: 'Invitation sent',
          archived: '{{model}} archived',
          unarchived: '{{model}} unarchived',
          exported: '{{model}} exported',
        },
        message: 'Success',
      },
      error: {
        description: {
          unauthorized: "You don't have the needed permissions to perform this action",
          invalid_code: 'Your code is invalid',
          invalid_action: 'Could not perform this action. Please try again later.',
          already_joined: 'You have already joined this workspace',
          record_not_found: 'You are not authorized to perform actions on this item or it is already deleted',
        },
        message: 'Error',
      },
    },

    datetime: {
      // Durations take the units below, not these four.
      day: 'day',
      hour: 'hour',
      minute: 'minute',
      second: 'second',
      day_unit: 'd',
      hour_unit: 'h',
      minute_unit: 'm',
      second_unit: 's',
      day_names: {
        short: {
          sun: 'S',
          mon: 'M',
          tue: 'T',
          wed: 'W',
          thu: 'T',
          fri: 'F',
          sat: 'S',
        },
        full: {
          sun: 'Sunday',
          mon: 'Monday',
          tue: 'Tuesday',
          wed: 'Wednesday',
          thu: 'Thursday',
          fri: 'Friday',
          sat: 'Saturday',
        },
      },
    },

    relative_time: {
      now: 'Now',
      sec_ago: '{{count}} sec ago',
      sec_ago_plural: '{{count}} secs ago',
      min_ago: '{{count}} min ago',
      min_ago_plural: '{{count}} mins ago',
      hour_ago: '{{count}} hour ago',
      hour_ago_plural: '{{count}} hours ago',
      day_ago: '{{count}} day ago',
      day_ago_plural: '{{count}} days ago',
      month_ago: '{{count}} month ago',
      month_ago_plural: '{{count}} months ago',
      year_ago: '{{count}} year ago',
      year_ago_plural: '{{count}} years ago',
    },

    relative_distance: {
      meter: '{{count}}m',
      meter_plural: '{{count}}m',
      kilometer: '{{count}}km',
      kilometer_plural: '{{count}}km',
    },

    permission: {
      location_required: 'Location Access Required',
      location_required_messgage:
        'Norvik needs to access your current location so that you can clock in and out',
    },

    accordion: {
      no_item: 'No items',
    },

    recurrence_edit_type: {
      title: {
        delete: 'Delete recurring {{recordName}}?',
        update: 'Update recurring {{recordName}}?',
      },
      this: 'Only this {{recordName}}',
      this_and_following: 'This and future {{recordName}}',
      all: 'All {{recordName}}',
    },

    feature_disabled: {
      desc: 'This feature is currently disabled for your workspace. Please contact your manager for more information.',
    },

    new_updates_modal: {
      title: {
        available: 'New Update Available',
        required: 'New Update Required',
      },
      update_now: 'Update now',
      version: 'New version: {{version}}',
      current_version: '*Current version: {{version}}',
      required_note: 'Please update the app to continue',
    },

    request_notifications_permission_screen: {
      title: "Don't miss a thing!",
      subtitle: 'Allow notifications to receive the latest updates, requests, and messages from your team',
      content: {
        manager: {
          shift: {
            title: 'Approval Awaiting 🚀',
            body: '{{employeeName}} would like to offer the shift on {{time}} | {{extra}}',
          },
          timesheet: {
            title: 'Approval Awaiting 🚀',
            body: '{{employeeName}} has submitted a timesheet on {{time}} | 7h30m',
          },
          leave_request: {
            title: 'Approval Awaiting 🚀',
            body: '{{employeeName}} has submitted a leave request on {{time}} | 7h30m | Vacation',
          },
          shift_request: {
            title: 'Approval Awaiting 🚀',
            body: '{{employeeName}} would like to swap the shift on {{time}}',
          },
        },
        employee: {
          title: 'Shift starting in {{distance}} minutes ⏰',
        },
      },
      note: "We won't send you spam. We'll only send you work-related notifications.",
      allow_now: 'Allow notifications',
      maybe_later: 'Maybe later',
    },

    no_internet_screen: {
      headline: 'No internet connection',
    },

    schedule_tour: {
      assign_shifts: {
        title: 'Assign shifts in seconds',
        description: 'Tap on a blank cell to create a new shift.\nHold a shift to view, edit, or delete it.',
      },
      view_shifts_by_week: {
        title: 'View shifts by week',
        description: 'Swipe left or right to view shifts of other weeks.',
      },
      view_shifts_by_persion_or_date: {
        title: 'View shifts by person or date',
        description:
          'Tap on an employee or a date to view shifts.\nHold an employee to move it to the top of the list.',
      },
      share_shifts: {
        title: 'Share schedules instantly',
        description: 'After assigning shifts, hit Publish to notify employees of new schedules.',
      },
      view_staff: {
        title: 'View staff hours and attendance',
        description: 'See who took their shifts, who is on, and who is off.',
      },
      try_web_app: {
        title: 'Experience full functionality on Norvik desktop version',
        description:
          'Visit {{- webAppUrl}} on your desktop for full features and easier scheduling, with the benefit of a larger screen and hotkeys.',
      },
    },

    cannot_work_modal: {
      title: 'Cannot work?',
      headline: 'Find a cover for your shift',
      offer: 'Offer shift',
      offer_desc: 'Invite available team members to work this shift',
      trade: 'Trade shift',
      trade_desc: 'Swap directly with a suitable team member',
      notify_manager: 'Notify manager',
      notify_manager_desc: 'Let manager find a cover for you',
      note: "Depending on your company policy, you may still be responsible for this shift until it's taken by another team member and approved by your manager.",
      notify_manager_options: {
        title: 'How would you like to notify your manager?',
        subtitle: 'Choose one of the following options',
        option1: 'Send a private message to your manager',
        option1_desc: 'Communicate with your manager to arrange a replacement',
        option2: 'Reject this shift',
        option2_desc: 'The shift will be marked as rejected',
      },
    },

    shifts_schedule_screen: {
      open_shift: 'Open',
      publish_shifts_modal_title: 'Publish your schedule',
      select_shifts_to_publish: 'Select shifts to publish',
      publish_shifts_type: {
        headline: 'How would you like to notify your staff?',
        notify_only: 'Notify only',
        notify_only_desc:
          'Staff get notified via email and mobile push notification, shifts are marked as confirmed',
        no_notification: 'No notification',
        no_notification_desc: "Staff don't get a notification, shifts are marked as confirmed",
        notify_and_require_confirmation: 'Notify and require confirmation',
        notify_and_require_confirmation_desc:
          'Staff need to confirm their shifts after receiving notification',
      },
      empty: {
        headline: 'Scheduling made easier',
        body: "Fill shifts with a few touches and swipes.\nSchedules are sent straight to staff's phones",
        add_new_shift: 'Add Shifts',
        add_new_shift_description: 'Manually fill shifts',
        upload_photos: 'Upload Photos',
        upload_photos_description: 'Upload your schedule photos',
        copy_shifts: 'Copy Shifts',
        copy_shifts_description: 'From previous week to this week',
        edit_schedule_description: "Update {{scheduleName}}'s details",
      },
      filter_empty: {
        headline: 'No shifts matched your filter',
        body: 'Please adjust your filter and try again',
      },
      filter: {
        default: 'shifts',
        with_position: '{{position}} {{shifts}}',
        with_states: '{{states}} {{shifts}}',
        with_schedule: ' in schedule {{scheduleName}}',
        with_time_range: ' from {{fromTime}} to {{toTime}}',
      },
      tour_title: 'How Schedule Works',
      export_schedule_title: 'Export Schedule',
      export_schedule_description: 'To spreadsheet, image, or Calendar apps',
      add_employees_to_schedule: {
        title: 'Add employees to {{scheduleName}} schedule',
        add_new: 'Add new employees',
        add_existing: 'Add existing employees',
      },
      swipe_left_end: {
        headline: {
          advanded_scheduling_available: 'Use filter to view older shifts',
        },
        body: {
          advanded_scheduling_available:
            'Swiping left only lets you view shifts of the last 2 weeks. To view older schedules, tap the filter button in the top right corner of the screen.',
        },
      },
      swipe_right_end: {
        headline: {
          advanded_scheduling_available: 'Use filter to view future shifts',
        },
        body: {
          advanded_scheduling_available:
            'Swiping right only lets you view shifts of the next 4 months. To view schedules beyond that, tap the filter button in the top right corner of the screen.',
        },
      },
      publish_shift_desc: 'Publish {{count}} draft shift',
      publish_shift_desc_plural: 'Publish {{count}} draft shifts',
      copy_from_week: 'From Week',
      copy_select_week: "You're copying shifts from the week {{fromWeek}} to the week {{toWeek}}",
      copy_confirmation: 'Copy shifts from the week {{fromWeek}} to the week {{toWeek}}?',
      copy_warning: '\n⚠️ If you already added shifts to this week, copying might result in duplicate shifts.',
      tour_text: 'How to schedule on Norvik',
      missing_info_modal: {
        desc: "We've noticed that {{employeeName}} is missing email address information. Would you like to provide them with a join code now?\nThis will enable them to log in to the Norvik app to view and confirm their schedules.",
        desc_plural:
          "We've noticed that {{employeeName}} are missing email address information. Would you like to provide them with a join code now?\nThis will enable them to log in to the Norvik app to view and confirm their schedules.",
      },
    },

    shifts_date_details_screen: {
      open_shift: 'Open Shift',
      unassigned: 'Unassigned',
      employees: 'Employees',
      total_hours: 'Total hours',
      empty: {
        headline: 'No data here yet',
        body: 'All shifts, leaves, and unavailabilities on {{date}} will appear here',
        body_with_schedule:
          'All shifts, leaves, and unavailabilities in schedule {{scheduleName}} on {{date}} will appear here',
        body_with_on_shift: 'All currently clocked-in shifts on {{date}} will appear here',
        body_with_on_break: 'All currently on-break shifts on {{date}} will appear here',
        body_with_late: 'All currently late shifts on {{date}} will appear here',
        body_with_leave: 'All approved time off requests on {{date}} will appear here',
      },
    },

    shifts_week_details_screen: {
      empty: {
        headline: 'No data here yet',
        body: {
          all: 'All shifts of this week will appear here',
          open: 'All open shifts of this week will appear here',
          awaiting_to_confirm: 'All unconfirmed shifts of this week will appear here',
        },
      },
    },

    my_schedule_screen: {
      filter_empty: {
        headline: 'No shifts matched your filter',
        body: 'Please adjust your filter and try again',
      },
      my_shifts: {
        empty: {
          headline: 'No shifts here yet',
          body: 'We will keep you informed on new schedule updates',
        },
        filter_message: {
          default: '{{states}} shifts',
          with_from: ' from {{fromTime}}',
          with_to: ' to {{toTime}}',
        },
      },
    },

    employee_shifts_screen: {
      empty: {
        headline: 'No data here yet',
        body: 'All shifts, leaves, and unavailabilities of {{employeeName}} in schedule {{scheduleName}} will appear here',
      },
      filter_message: '{{states}} shifts',
    },

    open_shifts_screen: {
      title: 'Open Shifts',
      request_to_claim_shift_success: 'Shift claim requested',
      empty: {
        headline: 'No data here yet',
        body: 'All open shifts of this week will appear here',
      },
      claim_confirmation: 'Claim this shift?',
    },

    new_shift_screen: {
      new_shift: 'New Shift',
      availability_note: {
        all_day: 'all day',
        already_has_shifts_note: 'is already scheduled',
        from_to: 'from {{fromTime}} to {{toTime}}',
        on_leave_note: 'is on leave {{leaveTime}}',
        unavailable_note: 'is unavailable {{unavailableTime}}',
        preferred_note: 'prefers to work {{preferredTime}}',
        full_note: ' on the selected day.',
      },
      require_claim_approval: 'Require Claim Approval',
      unpaid_break_desc: 'The assignee will need to clock out for unpaid breaks',
      auto_deduct_unpaid_break_desc: 'Unpaid breaks will be automatically deducted from timesheets',
      num_of_copies: 'Make More Copies',
      num_of_copies_error: 'Number of copies must be greater than 0 and less than or equal to 10',
      recurring_note: '*Repeating is not supported when creating open shifts with copies',
      end_time_error: 'The shift must end after it starts',
      until_close: 'Close',
      remove_assignee: 'Remove assignee',
      add_more_assignee: 'Add more assignees',
      no_position: 'No Position',
      business_decline_desc:
        "BD = Business Decline. This communicates to the employee that they're scheduled until business slows down.",
      add_group_to_assignee: 'Add "{{- groupName}}" to {{- assigneeName}}\'s positions',
    },

    edit_shift_screen: {
      title: 'Edit Shift',
      recurrence_edit_note: 'Clocked-in shifts in series will not be updated.',
    },

    delete_shift: {
      delete_multiple_message: 'Permanently delete {{count}} shift?',
      delete_multiple_message_plural: 'Permanently delete {{count}} shifts?',
    },

    shift_details_screen: {
      total_on_shift: 'Total time on shift',
      publish_shift: 'Publish shift',
      reassign_shift: 'Reassign Shift',
      edit_menu_item: 'Edit Shift',
      delete_menu_item: 'Delete Shift',
      recurrence_delete_note: 'Clocked-in shifts in series will not be deleted.',
      manager_notes: 'Notes from Managers',
      status_description: {
        draft: 'Draft',
        opening: 'Opening. Waiting for an employee to claim',
        assigned: 'Waiting for {{employeeName}} to confirm',
        confirmed: 'Confirmed by {{employeeName}}',
        rejected: 'Rejected by {{employeeName}}',
        on_shift: '{{employeeName}} is on shift',
        on_break: '{{employeeName}} is on break',
        late: '{{employeeName}} is {{distance}} late',
        absent: "{{employeeName}} didn't show up for their shift",
        finished: 'Finished by {{employeeName}}',
      },
      shift_offer_state: {
        pending: 'Waiting for team members to accept shift offer request',
        accepted: 'Waiting for managers to approve shift offer request',
        refused: 'Shift offer request is refused by team members',
        rejected: 'Shift offer request is rejected',
        approved: 'Offered by {{requesterName}}',
      },
      shift_swap_state: {
        pending: 'Waiting for team members to accept shift swap request',
        accepted: 'Waiting for managers to approve shift swap request',
        refused: 'Shift swap request is refused by team members',
        rejected: 'Shift swap request is rejected',
        approved: 'Swapped with {{requesterName}}',
      },
      require_claim_approval_note: 'Require claim approval from managers',
      punch_details: 'Punch Details',
      from_kiosk: 'From Kiosk App',
      claim_details: {
        headline: 'Claim Requests',
        approve_shift_claim_request_success: 'Claim request approved',
        reject_shift_claim_request_success: 'Claim request rejected',
        cancel_shift_claim_request_success: 'Claim request canceled',
        approve_shift_claim_request_confirmation: 'Approve this claim request?',
        reject_shift_claim_request_confirmation: 'Reject this claim request?',
        cancel_shift_claim_request_confirmation: 'Cancel this claim request?',
      },
      no_timesheet_submitted: {
        headline: 'Timesheet Not Submitted',
        description:
          'Because the shift total duration is shorter than the minimum timesheet duration required (15 minutes).',
      },
      delete_confirmation: 'Permanently delete this shift?',
      reject_confirmation: 'Reject this shift?',
      sync_success: 'Punches are successfully synced with Norvik server',
      norvik_notices: 'Notes from Norvik',
      unpaid_break_note: "Don't forget to clock out for {{duration}} of unpaid break.",
      auto_deduct_unpaid_break_note: '{{duration}} of unpaid break will be auto-deducted from timesheets.',
      no_auto_deduct_unpaid_break_note:
        "{{duration}} of unpaid break will not be auto-deducted because you've clocked out for it.",
      attendance_warning: {
        retrying: 'Retrying...',
        sync_failed: 'This punch failed to sync with Norvik server',
        sync_failed_plural: 'There are some punches that failed to sync with Norvik server',
        offsite: '{{employeeName}} was {{distance}} away from the working location',
        clocked_in_early: '{{employeeName}} clocked in {{distance}} early',
        clocked_in_late: '{{employeeName}} clocked in {{distance}} late',
        clocked_out_early: '{{employeeName}} clocked out {{distance}} early',
        photo_being_uploaded: 'The photo is captured and being uploaded',
      },
    },

    client_details_screen: {
      title: "Client's Notes",
      notes: {
        button: 'Add note',
        placeholder: '+ Add a note ...',
        empty: {
          headline: 'No Notes Available',
          body: 'This client currently has no notes.\nPress the button below to add a note.',
        },
      },
    },

    upload_schedule_photos: {
      title: 'Schedule Upload',
      description: 'Our system will parse the uploaded photos to generate shifts for you automatically.',
      select_photos: 'Select photos',
      add_more_photos: 'Add more photos',
      effective_time_range: 'Effective time range',
      effective_time_range_desc: 'The period of time in which the above schedules are effective.',
      upload_error: 'Failed to upload schedule photos. Please try again',
      uploaded_count: '{{done}} of {{total}} uploaded',
      partial_upload_error: 'Some photos failed to upload. Please try again',
    },

    schedule_photos_viewer: {
      delete_menu_item: 'Delete Photo',
      delete_confirmation: 'Permanently delete this schedule photo?',
    },

    shift_schedule_export_screen: {
      title: 'Export Schedule',
      export: 'Export',
      export_to_csv: {
        title: 'Export to spreadsheet',
        body: 'Useful for calculations, e.g., totaling scheduled hours',
      },
      export_to_image: {
        title: 'Export to image',
        body: 'Share with your employees or print for easy reference',
        under_maintenance: `Exporting schedules to image is currently under maintenance. Please print your schedules from our web app at ${WebDashboard.host}.\n\nWe apologize for the inconvenience!`,
      },
      sync_with_gg_calendar: {
        title: 'Sync with Calendar apps',
        description: {
          my_shifts: 'Use this URL to sync your shifts with Google calendar or iPhone calendar',
          schedules: 'Use this URL to sync your whole schedule with Google calendar or iPhone calendar',
        },
        body: 'Organize your schedules and easily share them with others',
        how_to_use: {
          subhead: 'How to use this URL?',
          step1: 'Copy this URL',
          google: {
            step2: 'Open the Google Calendar web app',
            step3: "On the left side, find 'Other calendars' and click the '+' button",
            step4: "Select 'From URL'",
            step5: 'Paste the URL you just copied',
            step6: "Click 'Add Calendar'",
            step7:
              "Open https://calendar.google.com/calendar/syncselect and make sure that 'Norvik Calendar' is ticked",
          },
          ios: {
            step2: 'Go back to your iPhone and go to Settings > Calendar > Accounts > Add Account',
            step3: "Tap 'Other' (The last and smaller item)",
            step4: "Tap 'Add Subscribed Calendar' (The last item)",
            step5: 'Paste the URL you just copied',
          },
        },
      },
      message:
        'Grab a coffee while we prepare the schedule for you. You should see it in your email inbox in the next minute or two.',
    },

    walkthrough: {
      create_group_color_button: {
        title: 'Position Color',
        description:
          'If no matching position is found, you can add a new one. Press this button to set a color for it.',
      },
      scheduler: {
        welcome: {
          title: 'Norvik Scheduler 🗓️',
          description:
            "We're here to help you create and share your first team schedule in Norvik - and free up valuable time.",
          button: 'Yay! Show me how it works',
        },
        blank_cell: {
          title: 'Add New Shift',
          description:
            'Tap on an empty cell to assign shifts to an employee or create open shifts on the selected date',
        },
        employee_cell: {
          title: "View Employee's Schedules",
          description: 'Tap on an employee to view their schedules',
        },
        date_cell: {
          title: "View Date's Schedules",
          description: 'Tap on a date to view schedules for that date',
        },
        add_employee_cell: {
          title: 'Add Employees',
          description: 'Tap this button to add new or existing employees to this schedule',
        },
        switch_schedule: {
          title: 'Switch Schedule',
          description: 'Tap this button to select another schedule',
        },
      },
      scheduler_availability: {
        welcome: {
          title: 'Employee Availability',
          body: 'We display all approved leave requests 🛫, unavailabilities ❌, and preferred working times ✅ of your employees here.\n\nThis information streamlines the process of scheduling for your team.',
          button: 'Ok, show me',
        },
        leave: {
          title: 'On Leave 🛫',
          desc: '{{employeeName}} is on leave on this day',
        },
        preferred: {
          title: 'Prefer to Work ✅',
          desc: '{{employeeName}} has a preference to work on this particular day',
        },
        unavailable: {
          title: 'Unavailable ❌',
          desc: '{{employeeName}} has marked themself as unavailable for this day',
        },
      },
      blank_scheduler: {
        add_new_shift: {
          title: 'Add Shifts',
          description:
            'Add shifts manually by choosing date, time, assignee, position, and job site within a calendar view.',
        },
        copy_shifts: {
          title: 'Copy Shifts',
          description: 'Copy shifts from the previous week to this week to edit and create schedule faster.',
        },
      },
      checklists: {
        instruction: {
          title: 'Task Lists ✅',
          body: "We've just launched the Task List feature, allowing you to assign tasks to your employees and track them daily.",
          button: 'Ok, show me',
        },
        task_lists: {
          title: 'Today Task Lists',
          description: 'Task lists you assigned to your employees when creating shifts will be shown here.',
        },
      },
      message_board: {
        instruction: {
          title: 'Message Boards 📨',
          body: 'We recently introduced the Message Boards feature, designed for announcements and major discussions.\n\nYou can choose the recipients and set whether they need to acknowledge the messages.',
          button: 'Ok, show me',
        },
      },
    },

    offer_shift_screen: {
      title: 'Offer Shift',
      headline: 'You would like to offer this shift',
      select_person: 'Select people you want to offer this shift to',
      note: 'You are still responsible for your shift until the manager approves it',
      no_available_members: 'There are no available team members to offer this shift to',
      send: 'Send {{count}} offer',
      send_plural: 'Send {{count}} offers',
      confirmation: 'Offer Shift Confirmation',
      success_message: '{{count}} offer sent',
      success_message_plural: '{{count}} offers sent',
    },

    swap_shift_screen: {
      title: 'Swap Shift',
      headline: 'You would like to swap this shift',
      select_target_shift: 'Select shifts you want to swap',
      note: 'You are still responsible for your shift until the manager approves it',
      no_available_shifts: 'There are no available shifts to swap with',
      send: 'Send {{count}} swap offer',
      send_plural: 'Send {{count}} swap offers',
      success_message: '{{count}} swap offer sent',
      success_message_plural: '{{count}} swap offers sent',
      confirmation: 'Swap Shift Confirmation',
    },

    shift_requests_screen: {
      title: 'Shift Requests',
      empty: {
        headline: 'There are no requests waiting for your approval',
        body: 'Pending shift swap requests and shift offer requests will appear here',
      },
    },

    my_shift_requests_screen: {
      title: 'My Shift Requests',
      empty: {
        headline: "You don't have any shift requests",
        body: 'Your shift swap requests and shift offer requests will appear here',
      },
    },

    shift_offer_details_screen: {
      title: 'Shift Offer Request',
      headline: '{{employeeName}} would like to offer this shift',
      receivers_desc: 'To the following employees',
      not_accepted_yet: 'Not accepted yet',
      approve_shift_offer_request_success: 'Shift offer approved',
      accept_shift_offer_request_success: 'Shift offer accepted',
      delete_menu_item: 'Delete Shift Offer',
      cancel_menu_item: 'Cancel Shift Offer',
      approve_shift_offer_request_confirmation: 'Approve this shift offer?',
      accept_shift_offer_request_confirmation: 'Accept this shift offer?',
      delete_confirmation: 'Delete this shift offer?',
      cancel_confirmation: 'Cancel this shift offer?',
    },

    shift_swap_details_screen: {
      title: 'Shift Swap Request',
      headline: '{{employeeName}} would like to swap this shift',
      receivers_desc: 'With the following shifts',
      approve_shift_swap_request_success: 'Shift swap offer approved',
      accept_shift_swap_request_success: 'Shift swap offer accepted',
      delete_menu_item: 'Delete Shift Swap Offer',
      cancel_menu_item: 'Cancel Shift Swap Offer',
      approve_shift_swap_request_confirmation: 'Approve this shift swap offer?',
      accept_shift_swap_request_confirmation: 'Accept this shift swap offer?',
      status_description: {
        pending: 'Waiting for {{accepterName}} to accept this swap',
        accepted: '{{accepterName}} has accepted this swap',
        refused: '{{refuserName}} has refused this swap',
        approved: '{{approverName}} has approved this swap',
        rejected: '{{rejecterName}} has rejected this swap',
      },
      delete_confirmation: 'Delete this shift swap offer?',
      cancel_confirmation: 'Cancel this shift swap offer?',
    },

    timeclock: {
      camera: 'Camera',
      location: 'Location',
      wifi: 'Wifi',
      comment_placeholder: '+ Type your note here...',
      clocked_in_elsewhere: 'Please clock out of your current shift before you start another one',
      next_shift_is_open: 'This shift is over. Please clock in to your next one',
      slide_to_clock_in: 'Slide to clock in',
      slide_to_clock_out: 'Slide to clock out',
      slide_to_finish: 'Slide to finish',
      clocking_in: 'CLOCKING IN...',
      clocking_out: 'CLOCKING OUT...',
      finishing: 'FINISHING...',
      unscheduled_shift: 'Unscheduled shift',
      kept_on_phone:
        'The server has not answered yet. Your punch is saved on this phone and will be sent automatically.',
      punch_refused: 'Your punch was not accepted: {{punch}}.',
      photo_refused: 'The photo was not accepted. Your punch is sent without it: {{punch}}.',
      sent_without_photo: 'The photo could not be taken. Your punch is sent without it.',
      via_camera: {
        loading_camera: 'Loading camera',
        enable_camera_access: 'Enable camera access',
        camera_not_available: "Couldn't open the camera\nPlease try again",
      },
      via_location: {
        getting_current_location: 'Getting current location',
        enable_location_access: 'Enable location access',
        location_not_available: "Couldn't get current location\nPlease try again",
        in_radius_check_in: 'You need to be in {{radius}}m radius to clock in/out at this location',
        offsite_warning: 'You are {{distance}} away from your working location',
        offsite_block:
          'Due to being more than {{radius}} away from your work location ({{distance}}), you are prohibited from clocking in or out.',
      },
      via_wifi: {
        instruction: 'Enable location access, turn on Wifi and connect to the following network to continue',
        getting_current_wifi: 'Getting current network information',
        connect_to_wifi: 'Turn on Wifi and connect to the following network to continue:',
        current_wifi: 'Your current Wifi network information',
        current_wifi_not_match: 'Your current Wifi network does not match',
        wifi_not_available: "Couldn't get current network information\nPlease try again",
      },
    },

    finish_shift_screen: {
      title: 'Shift Summary',
      warning: {
        too_short:
          'The shift total duration is shorter than the minimum timesheet duration required (15 minutes). If you select Finish, the shift will be ended, but a timesheet might not be submitted.',
        unfinished_tasks: 'You have unfinished tasks. Would you like to end this shift anyway?',
      },
      error_message: 'Please clock out again before finishing this shift',
    },

    new_time_card_screen: {
      have_assigned_shift_warning:
        'You currently have an assigned shift. Please finish it before starting a new one.',
    },

    today_shift_item: {
      break_ends: 'Break ends',
      break_ends_body: 'Your break will end in 1 minute',
      no_shift: 'Rest up! No shift scheduled for today.',
      clocked_in_at: "You've clocked in at {{time}}!{{- timezone}}",
      clocked_out_at: "You've clocked out at {{time}}!{{- timezone}}",
      next_on: 'Your next shift is on {{date}}',
      late: "You're {{distance}} late for your shift!",
    },

    timesheet_form_screen: {
      edit_timesheet: 'Edit Timesheet',
      new_timesheet: 'New Timesheet',
      in: 'In',
      out: 'Out',
    },

    timesheets_screen: {
      title: 'Timesheets',
      round_success_message: 'Timesheet rounded',
      approve_all: 'Approve all pending timesheets',
      approve_all_confirmation: 'Approve {{count}} pending timesheet above?',
      approve_all_confirmation_plural: 'Approve {{count}} pending timesheets above?',
      new_timesheet: 'New Timesheet',
      new_timesheet_desc: 'Enter work hours manually',
      export: 'Export Timesheet',
      export_desc: 'Export to spreadsheet',
      empty: {
        headline: 'There are no timesheets to show',
        body: 'Pending timesheets will appear here once staff have finished their shifts',
        button: 'Add new timesheet',
        button_description: '',
      },
      item: {
        from_leave: 'From Leave',
        from_shift_work: 'From Shift Work',
        manual: 'Manual',
      },
      approve_confirmation: 'Approve this timesheet?',
      reject_confirmation: 'Reject this timesheet?',
      round_confirmation: 'Round this timesheet?',
      filter_message: {
        default: '{{states}} timesheets',
        with_sources: ' logged {{sources}}',
        with_from: ' from {{fromTime}}',
        with_to: ' to {{toTime}}',
        with_employee_name: ' of {{employeeName}}',
        with_schedule_names: ' of {{scheduleNames}}',
      },
    },

    new_timesheet_screen: {
      total_hours_conclusion: 'You are submitting',
      add_unpaid_break: 'Add Unpaid Break',
      break_duration_error: 'Break duration must be greater than 0',
      multi_days_note: '{{fromDate}},\u00a0{{fromTime}} - {{toDate}},\u00a0{{toTime}}',
      save_as_draft_message: 'Do you want to save this timesheet as draft?',
    },

    resubmit_timesheet_screen: {
      title: 'Resubmit Timesheet',
    },

    my_timesheets_screen: {
      filter_empty: {
        headline: 'No timesheets matched your filter',
        body: 'Please adjust your filter and try again',
      },
      empty: {
        headline: 'Hours Worked',
        body: 'Your worked hours will appear here, awaiting confirmation from your manager',
        button: 'Submit a timesheet',
        button_description: 'Tap below to submit one manually',
      },
      filter_message: {
        default: '{{states}} timesheets',
        with_from: '{{states}} timesheets from {{fromTime}}',
        with_from_to: '{{states}} timesheets from {{fromTime}} to {{toTime}}',
      },
    },

    timesheet_details_screen: {
      title: 'Timesheet',
      timesheet_from_shift: 'This timesheet was logged from this shift',
      timesheet_from_unscheduled_shift: 'This timesheet was logged from this shift (UNSCHEDULED)',
      timesheet_from_leave: 'This timesheet was logged from this leave',
      edit_menu_item: 'Edit Timesheet',
      delete_menu_item: 'Delete Timesheet',
      reject_menu_item: 'Reject Timesheet',
      round_menu_item: 'Round Timesheet',
      withdraw_menu_item: 'Withdraw Timesheet',
      delete_confirmation: 'Permanently delete this timesheet?',
    },

    timesheets_export_screen: {
      title: 'Export',
      export: 'Export',
      no_schedule_selected_note:
        'All approved timesheets of active employees of all schedules will be exported.',
      message:
        'Grab a coffee while we prepare the timesheet for you. You should see it in your email inbox in the next minute or two.',
      schedule_selected_note:
        'All approved timesheets of active employees that belong to {{scheduleName}} schedule will be exported.',
    },

    leaves_screen: {
      title: 'Leaves',
      approve_all: 'Approve all pending leaves',
      approve_all_confirmation: 'Approve {{count}} pending leave request above?',
      approve_all_confirmation_plural: 'Approve {{count}} pending leave requests above?',
      leave_category: 'Leave Category',
      notify_manager: 'Notify Manager',
      paid: 'Paid Leave',
      unpaid: 'Unpaid Leave',
      empty: {
        headline: 'There are no requests waiting for your approval',
        information: 'Tap below to create one for your staff',
        button: 'Create leave request',
      },
      approve_confirmation: 'Approve this leave request?',
      reject_confirmation: 'Reject this leave request?',
      cancel_confirmation: 'Cancel this leave request?',
      cancel_warning: 'All timesheets generated from this leave request will be removed',
      filter_message: {
        default: '{{states}} leave requests',
        with_from: ' from {{fromTime}}',
        with_to: ' to {{toTime}}',
        with_employee_name: ' of {{employeeName}}',
        with_schedule_names: ' of {{scheduleNames}}',
      },
    },

    myleaves_screen: {
      empty: {
        headline: "You don't have any leave requests here",
        body: 'Tap below to request a new leave',
        button: 'Submit new request',
      },
      filter_empty: {
        headline: 'No leave requests matched your filter',
        body: 'Please adjust your filter and try again',
      },
      filter_message: {
        default: '{{states}} leave requests',
        with_from: '{{states}} leave requests from {{fromTime}}',
        with_from_to: '{{states}} leave requests from {{fromTime}} to {{toTime}}',
      },
    },

    new_leave_screen: {
      title: 'New Leave Request',
      leave_hours: 'Leave Hours',
      day_leave_hours: 'Leave hours for each day',
      paid_leave_hours: 'Paid hours for each day',
      leave_hours_conclusion: 'You are requesting',
      leave_hours_note: 'For non working days, please enter zero hours',
      save_as_draft_message: 'Save this leave request as draft?',
    },

    edit_leave_screen: {
      title: 'Edit Leave Request',
      warning:
        'If you update the time or the leave category of the leave request, the corresponding timesheets might also be updated.',
    },

    resubmit_leave_screen: {
      title: 'Resubmit Leave Request',
    },

    leave_details_screen: {
      title: 'Leave Request',
      edit_menu_item: 'Edit Leave Request',
      delete_menu_item: 'Delete Leave Request',
      cancel_menu_item: 'Cancel Leave Request',
      withdraw_menu_item: 'Withdraw Leave Request',
      reject_menu_item: 'Reject Leave Request',
      delete_confirmation: 'Permanently delete this leave request?',
    },

    my_availability_screen: {
      title: 'My Availability',
      empty: 'No preferences set',
      employee_title: "{{employeeName}}'s Availability",
      delete_confirmation: 'Permanently delete this preference?',
      preference: 'Preference',
      preference_plural: 'Preferences',
      availability_disabled_note:
        'Availability has been disabled in your workspace. Only owners and managers can add availability',
    },

    add_availability_screen: {
      title: 'Add Preference',
      preferred_working_time: 'Prefer to work',
      recurring_note: '*Repeating is supported for single-day preferences only.',
      note: 'For unavailabilities because of vacation, illness, etc., please submit a leave request instead',
      unavailable: 'Unavailable to work',
    },

    edit_availability_screen: {
      title: 'Edit Preference',
    },

    availability_details_screen: {
      edit_menu_item: 'Edit Preference',
      delete_menu_item: 'Delete Preference',
    },

    messages_screen: {
      new_message: 'Send a message...',
      leave_channel: 'Leave This Channel',
      manage_channel: 'View Channel Details',
      manage_channel_description: '',
      everyone_channel_empty_title: 'Public chat channel for all employees',
      announcements_channel_empty_title: 'Announcements from management',
      everyone_channel_empty_subtitle: 'Every team member will receive notifications of the latest messages',
      empty_read_receipts: 'All team members who read this message will appear here',
      delete_message: 'Delete message',
      delete_message_note: 'Note: The workspace owner may still be able to view this message after deletion.',
      edit_history: 'Edit History',
      archive_channel: 'Archive This Channel',
      unarchive_channel: 'Unarchive This Channel',
      leave_confirmation: 'Leave this channel?',
      view_employee_schedules: "View {{employeeName}}'s Schedules",
      delete_confirmation: 'Permanently delete this message?',
      attachment_too_large: 'Attachment size exceeds 50MB limit',
      attachment_too_small: 'File too small',
      archive_confirmation: 'Archive this channel?',
      unarchive_confirmation: 'Unarchive this channel?',
    },

    direct_messages_screen: {
      start_chat: 'Start a private chat',
      empty_state_head: 'No conversation found',
      empty_state_desc: '',
    },

    inbox_screen: {
      sent_attachment: 'Sent an attachment',
      message_boards: {
        instruction:
          'Use message boards for announcements and major discussions, and chats for group, one-to-one, and support conversations.',
        empty: {
          button: 'Create a board',
          employee: {
            headline: "You've not been assigned to any message boards",
            body: 'Please contact your manager for more details',
          },
          manager: {
            headline: "You don't have any message boards",
            body: 'Create a message board and send messages to your staff now',
          },
        },
        filter_empty: {
          headline: 'No message boards matched your filter',
          body: 'Please adjust your filter and try again',
        },
      },
    },

    notifications_screen: {
      empty: {
        title: 'No notifications',
        body: "Take a break. We'll notify you when something comes up.",
      },
    },

    new_message_channel_screen: {
      title: 'New Chat Channel',
      name_placeholder: 'Channel Name',
      make_private: 'Make private',
      make_private_desc: 'When a channel is set to private, it can only be viewed or joined by invitation.',
      channel_members_desc: 'Who do you want to add to this channel?',
    },

    message_channel_details_screen: {
      members_kept: 'You can’t remove these people here, so they stay in the channel: {{names}}',
      title: 'Channel Details',
      notification_desc: 'Stay updated with push notifications for every new message',
    },

    edit_message_channel_screen: {
      title: 'Edit Channel',
    },

    invite_to_channel_screen: {
      title: 'Invite',
    },

    select_channel_screen: {
      title: 'New Chat',
      browse_channels: 'Browse Channels',
      new_channel: 'Create new chat channel',
      search: 'Search for team members',
    },

    new_message_board_screen: {
      title: 'New Message Board',
      includes_future_hires: 'Includes Future Hires',
      includes_future_hires_desc: 'Automatically shares this board with new hires',
      members_desc: 'Who should be able to access this board',
      all: 'All team members',
      specific: 'Specific employees',
      only_me: 'Only me',
    },

    message_board_roles: {
      admin: 'ADMIN',
      write: 'WRITE',
      read: 'READ',
    },

    message_board_screen: {
      empty: {
        headline: 'This board does not have any messages',
        body: {
          manager: 'Send the first message to your team now',
          employee: 'Please contact your manager for more details',
        },
        button: 'Create a message',
      },
      filter_empty: {
        headline: 'No messages matched your filter',
        body: 'Please adjust your filter and try again',
      },
      menu: {
        create_message: 'Create New Message',
        edit: 'Edit Message Board',
        delete: {
          text: 'Delete Message Board',
          confirmation: 'Permanently delete this message board?',
        },
      },
    },

    message_board_post_screen: {
      acknowledge_note: '⚠️ This message requires your acknowledgement',
      acknowledge_message: 'Acknowledge message',
      comment_placeholder: '+ Add a comment',
      no_title: 'No title',
      by: 'By',
      category_by: '{{category}} by',
      unread: 'Unread',
      menu: {
        edit: 'Edit Message',
        delete: {
          text: 'Delete Message',
          confirmation: 'Permanently delete this message?',
        },
      },
      not_acknowledged_yet: 'Not acknowledged yet',
      acknowledged: 'You acknowledged this message on {{date}} at {{time}}',
      acknowledgement_required: '⚠️ Acknowledgement required',
      mark_as_unacknowledged_confirmation: 'Mark this message as unacknowledged?',
      acknowledged_info: 'Acknowledged on {{date}} at {{time}}',
    },

    new_message_board_post_screen: {
      title: 'New Message',
      category: 'Category (Optional)',
      title_placeholder: 'Message title',
      content_placeholder: 'Message content...',
      notify_desc: 'When I post this, notify...',
      all: 'All members of this board',
      specific: 'Only selected employees',
      none: 'No one',
      acknowledgement_required: 'Acknowledgement required',
      acknowledgement_required_desc: 'Require the selected recipients to acknowledge this message',
    },

    edit_message_board_post_screen: {
      title: 'Edit Message',
    },

    new_todo_screen: {
      priority_medium: 'Medium',
      priority_high: 'High',
    },
    document_preview_screen: {
      cannot_show: 'This file can’t be shown here. Open it in another app to read it.',
      load_failed: 'The file could not be loaded.',
      open_file: 'Open file',
      acknowledge_button: 'Acknowledge document',
      acknowledged: 'You acknowledged this document on {{date}} at {{time}}',
      mark_as_unacknowledged_confirmation: 'Mark this document as unacknowledged?',
    },

    today_tasks_screen: {
      title: "Today's Tasks",
      shift_tasks: 'Shift Tasks',
      empty: {
        headline: 'Nothing left on the list',
        body: 'We will keep you informed on any updates',
      },
      note: 'Task lists for your assigned shifts will be available here.',
      done_desc: 'This task has been marked as completed.',
      date_tasks: 'Task lists on {{date}}',
      filter_empty: {
        headline: '',
        body: '',
      },
      done_info: '{{employeeName}} marked this task as completed on {{date}} at {{time}}.',
    },

    task_lists_screen: {
      title: 'Task Lists',
      empty: {
        headline: 'Nothing left on the list',
        body: 'You can assign tasks to your employees when creating shifts via our web app at',
      },
      filter_empty: {
        headline: '',
        body: '',
      },
    },

    home_screen: {
      others_channels: 'Others',
      others_channels_desc: 'Browse channels or create a new one',
      sample_data:
        'To help you understand how this app works and get the most out of it, sample data was added. You can delete them at any time in Menu > My Company.',
      update_availability: 'My Availability',
      update_availability_desc:
        'Let your manager know when you are unavailable to work and your preferred working time',
      my_team: 'My Team',
      my_team_desc_manager: 'Add a member to this account to start scheduling and chatting',
      my_team_desc_employee: 'Search for a coworker and see their contact details',
      get_started_steps: {
        steps: {
          workspace_details: 'Customize your business',
          workspace_details_desc: 'Add positions, working address, and default shift time',
          add_your_team: 'Add your team',
          add_your_team_desc: 'Add a team member to this workspace to start scheduling and chatting',
          build_your_first_schedule: 'Assign your first shift',
          build_your_first_schedule_desc: 'Create your first shift and publish it to your employees',
        },
        instruction: {
          add_your_team: {
            heading: 'Great!',
            content: "Let's bring in your team so you can start scheduling them",
          },
          build_your_first_schedule: {
            heading: 'Woohoo!',
            content: "Let's create some shifts and send your team the first schedule",
          },
          finish: {
            heading: "Congrats, you're all set!",
            content:
              "We've also prepared tutorials and videos so you can learn how to use the app. Want to take a look?",
            ok_show_me: 'Ok, show me',
          },
          workspace_details: {
            heading: "Hi, I'm Maya from Norvik!",
            content: "I'm here to help you get set up to schedule your team better.\nTap below to start 👇",
          },
          try_web_app: 'Experience full functionality on the desktop version\nat {{- webAppUrl}}',
          web_intro: 'Norvik Web Intro',
        },
      },
      employee_get_started_steps: {
        steps: {
          update_profile: 'Update Your Profile',
          update_profile_desc: 'Add a profile picture and review other information',
          update_availability: 'Set Your Availability',
          update_availability_desc:
            'Specify your unavailable and preferred working times for more effective scheduling by your managers',
          clock_in: 'Clock In for Your First Shift',
          clock_in_desc: 'Easily record your worked hours with Norvik',
        },
        instruction: {
          update_availability: {
            heading: 'Great!',
            content: "Let's add your availability, so your manager can start scheduling your shifts.",
          },
          clock_in: {
            heading: 'Woohoo!',
            content: "Let's clock in for your first shift",
          },
          update_profile: {
            heading: "Hi, I'm Maya from Norvik!",
            content:
              "I'm here to assist you in setting up for more effective collaboration.\nTap below to start 👇",
          },
        },
        clock_in_messages: {
          pending_shift: {
            title: 'Confirmation Required',
            message: 'Kindly confirm your designated shift before clocking in',
          },
          no_scheduled_shift: {
            title: 'No Scheduled Shift',
            short_message: "You don't have any scheduled shifts for today.",
            message:
              "You don't have any scheduled shifts for today. However, feel free to start an unscheduled shift below",
          },
        },
      },
      shifts_and_requests: {
        sent_leave_request: {
          title: 'Time Off Request',
          content: 'Awaiting approval from {{approverName}}',
        },
        today_snapshot: "Today's Snapshot",
        this_week_snapshot: "This Week's Snapshot",
        this_week: 'This Week',
        this_week_empty: "You don't have any scheduled shifts this week.",
        requests_for_you: 'Requests for You',
        requests_you_sent: "Requests You've Sent",
        show_more: 'Show me more...',
        pending_sync_shifts: {
          title: 'Sync failed',
          desc: 'Shifts with punches that failed to sync with Norvik server. Press on the shift to re-sync.',
        },
        received_leave_request: {
          title: '{{employeeName}} has sent you a leave request',
        },
      },
      snapshot: {
        currently_clocked_in: 'Currently Clocked In',
        currently_on_break: 'Currently On Break',
        currently_late: 'Currently Late',
        time_offs: 'Time Offs',
        total_scheduled_shifts: 'Total Scheduled Shifts',
        unfilled_open_shifts: 'Unfilled Open Shifts',
        unfinished_shifts: 'Unfinished Shifts',
        pending_timesheets: 'Pending Timesheets',
        awaiting_to_confirm: 'Awaiting To Confirm',
      },
    },

    shifts_home_screen: {
      timesheets: 'Timesheets',
      my_timesheets: 'My Timesheets',
      leaves: 'Leaves',
      my_leaves: 'My Leaves',
      my_availability: 'My Availability',
      shift_requests: 'Shift Requests',
      my_shift_requests: 'My Shift Requests',
    },

    workspace_screen: {
      manage_company: 'My Company',
      my_dashboard: 'My Dashboard',
      people: 'My Team',
      about: 'About',
      product_guidelines: 'Product Guide',
      delete_sample_data: 'Delete Sample Data',
      delete_sample_data_confirmation: 'Delete all sample data?',
      rate_us: 'Love Norvik? Rate us!',
    },

    company_dashboard_screen: {
      title: 'Dashboard',
      worked_hours: {
        title: 'Worked Hours',
      },
      note: 'Note: These hours are calculated based on your created timesheets. You can review your hours in the My Timesheets section',
      my_dashboard_title: 'My Dashboard',
      overview_title: 'Overview',
      overview: {
        most_reliable_title: 'Most reliable',
        most_leave_days_title: 'Most leave days',
        most_late_title: 'Most late',
        most_absent_title: 'Most absent',
        this_month_data: 'Summaries of this month',
      },
      filter_message: {
        default: '',
        with_from: 'From {{fromTime}}',
        with_to: ' to {{toTime}}',
        with_schedule_name: ' at {{scheduleName}}',
      },
    },

    home_menu: {
      new_leave_request: {
        title: 'New Leave Request',
      },
      start_unscheduled_shift: {
        title: 'Start Unscheduled Shift',
      },
    },

    app_tour: {
      scheduling: {
        title: 'Create shift schedules in minutes',
        description:
          'Schedule your staff by availability, skills, roles, and locations, then send the schedules straight to them.',
      },
      attendance_tracking: {
        title: 'Clock in and out easily',
        description: 'Employees can view their shifts, clock in, and clock out right on their phones.',
      },
      timesheets: {
        title: 'Track employee hours',
        description:
          'Norvik automatically and securely records employee timesheets. Verify, edit, and approve timesheets for accurate payroll.\n',
      },
    },

    book_a_demo: {
      title: 'Book A Tutorial',
      description: 'Book a FREE tutorial to learn how Norvik works.',
      button: 'Book now',
    },

    product_tour_screen: {
      title: 'How Norvik works',
      finish: 'Finish',
    },

    welcome_screen: {
      slide1: {
        title: 'Schedule faster',
        content:
          'Ditch paper schedules and\nmanual spreadsheets.###Create schedules on your phone and\nnotify your team instantly.',
      },
      have_join_code: {
        second: 'Press here',
        first: 'Have a join code? ',
      },
      home: {
        title: 'Shift work made\neasier',
        content: 'Schedule, connect, and\nmanage your team in one app.\nAnywhere. Anytime.',
      },
      slide2: {
        title: 'Track work hours\neasier',
        content:
          'Staff clock in and clock out\nusing their phones.###Work hours are recorded accurately\nfor correct payroll.',
      },
      slide3: {
        title: 'Keep your team\nupdated',
        content: 'Make announcements, chat privately,\nand discuss schedule updates quickly',
      },
      slide4: {
        title: 'Get more done\ntogether',
        content:
          "Send schedules, shifts, and tasks\nstraight to staff's phones.###Everyone knows what they should\nwork on, when and where.",
      },
    },

    sign_in_screen: {
      title: 'Sign in',
      use_email: 'Use email',
      use_phone: 'Use phone number',
      pending_membership: 'Your account is currently pending approval by your managers.',
      rejected_membership: 'Your join request is rejected. Please contact your manager for more details',
      deactivated_membership: 'Your account is deactivated. Please contact your manager for more details.',
      sending_code_error: 'Failed to send verification code. Please try again later',
    },

    sign_up_welcome_screen: {
      title: 'Are you ... ?',
      sub_title: '',
      business_owner: 'Business owner',
      business_owner_sub: 'Create a new business account to manage your team',
      employee: 'Employee',
      employee_sub: 'Join your team to receive work information instantly',
    },

    sign_up_business_owner_info_screen: {
      title: 'First, tell us about yourself...',
    },

    sign_up_business_new_workspace_screen: {
      title: 'Hi {{name}}! 👋',
      subtitle: 'Tell us a bit about your business',
      business_name: 'Business name (E.g. Corner Bakery)',
      size: 'Number of Employees',
    },

    sign_up_business_industry_screen: {
      title: 'Great, just a few last details',
      subtitle: 'To help us personalize your experience better',
      header: "What's your industry?",
      sign_up: 'Create account',
      already_joined: {
        email: {
          button: 'Change Email',
          info: "It looks like there's already an account connected to this email",
          instruction:
            "Please use another email address to register. If you're the account's owner, you can sign in now",
        },
        phone_number: {
          button: 'Change Number',
          info: "It looks like there's already an account connected to this phone number",
          instruction:
            "Please use another phone number to register. If you're the account's owner, you can sign in now",
        },
      },
    },

    sign_up_business_purpose_and_payroll_screen: {
      title: 'Let us get to know you better',
      subtitle: 'To help us personalize your experience better',
      q1: {
        title: 'What brings you to Norvik?',
        a1: 'Save time scheduling',
        a2: 'Track hours worked',
        a3: "Process your team's pay",
      },
      q2: 'What Payroll provider do you use?',
    },

    sign_up_business_start_time_and_referrer_screen: {
      q2: {
        title: 'How did you hear about Norvik?',
        a2: 'Recommended from a friend',
        a3: 'Read reviews or blogs',
        a5: 'Searched the internet',
        a1: 'Used Norvik in the past',
        a4: 'Saw an ad about Norvik',
      },
      done: "Done! Let's Get Started",
      q1: {
        title: 'When are you looking to improve the way you schedule your team?',
        a1: 'As soon as\npossible',
        a2: 'In the near\nfuture',
        a3: 'Just looking\naround',
      },
    },

    sign_up_employee_join_screen: {
      title: 'Enter join code',
      subtitle: 'Ask your manager for a join code, then enter it here',
      request: 'Request to join',
      enter_code: 'Enter Code',
      already_joined: {
        second: 'log in here',
        first: "If you've received an email or SMS invitation, ",
      },
      invalid_code: 'The above code is invalid',
    },

    sign_up_employee_account_screen: {
      title: 'Add your info',
      subtitle: "Complete your profile so your coworkers know it's you",
      join_now: 'Join Now',
      already_requested_to_join: "You've already requested to join this workspace",
    },

    sign_up_employee_select_account_screen: {
      title: 'Select account',
      subtitle: 'If you’re one of the employees listed below, please select your account to get started.',
    },

    sign_up_employee_congrats_screen: {
      title: 'Congrats, {{name}}!',
      subtitle_pending: 'Your join request has been sent.',
      callout_pending: 'We will email you when your request has been approved, then you could sign in.',
      ok: 'Ok, got it!',
      subtitle_approved: 'Your join request has been approved.',
      goto_login: 'Sign in now',
      callout_approved: '',
    },

    sign_in_verification_screen: {
      title: 'Enter verification code',
      resend_successfully: 'Verification code sent',
      resend_code: 'Resend Code',
      code: 'verification code',
      sub_title_phone:
        "Please enter the OTP code we've sent to\n{{phoneNumber}}\nOTP is valid for 30 minutes.",
      sub_title_email: "Please enter the OTP code we've sent to\n{{email}}\nOTP is valid for 30 minutes.",
      resend_description: "Didn't receive it? Request new code in {{seconds}} seconds",
      code_length_error_message: 'Verification code must be {{length}} digits',
      code_invalid_error_message: 'Verification code is invalid',
    },

    select_workspace_screen: {
      greeting: 'Hey there 👋',
      invited_description: 'Select the team you want to sign into:',
      no_membership_description: {
        default: "It looks like there's no company connected to this account.",
        email: "It looks like there's no company connected to this email",
        phone_number: "It looks like there's no company connected to this phone number",
      },
      no_membership_instruction:
        "To join your company's account, please ask for a join code from the account owner.",
      get_started: "Yay, let's get started!",
      or_login_with_another_account: 'Or sign in with another account',
      greeting_with_user: 'Hey {{currentUserName}} 👋',
    },

    not_invited_screen: {
      button_text: 'Already have a join code',
    },

    already_joined_screen: {
      description: "It looks like there's already an account connected to this email",
      instruction: "If you're the account's owner, you can sign in now",
      button_text: 'Or enter another join code',
    },

    language_screen: {
      change_language_confirmation: 'The app will reload for the change to take effect.',
    },

    delete_account_screen: {
      reasons: {
        low_quality: 'Low Quality',
        missing_features: 'Missing Features',
        too_complex: 'Too Complex',
        too_expensive: 'Too Expensive',
        customer_service: 'Customer Service',
        unused: 'Unused',
        found_alternative: 'Found an Alternative',
        other: 'Other',
      },
      title: 'Delete Account',
      heading: "We're sad to see you go...",
      subhead:
        'Before you leave, please let us know the reason you are leaving. Every bit of feedback helps!',
      desc1: "If you delete your account, you won't be able to log in or access your schedule.",
      desc3:
        "It may take us a few days to complete your request, but we'll contact you when your account is deleted.",
      success_message: 'You will receive an email soon',
      note: 'Anything you want to share? (Optional)',
      send_request: 'Send Request',
      desc2: 'To delete your account, submit a request to our support team. ',
    },

    people_screen: {
      people_tab: {
        missing_info_modal: {
          title: 'Missing Email Address',
          title_plural: 'Missing Email Addresses',
          desc: "We've noticed that {{count}} team member is missing email address information. Would you like to provide them with a join code now?\nThis will enable them to log in to the Norvik app and set up their accounts.",
          desc_plural:
            "We've noticed that {{count}} team members are missing email address information. Would you like to provide them with a join code now?\nThis will enable them to log in to the Norvik app and set up their accounts.",
          share_now: 'Share Now',
        },
        missing_info_member: '{{count}} team member is missing an email',
        missing_info_member_plural: '{{count}} team members are missing emails',
        missing_info_member_desc: 'Please update their emails or send them a join code',
        all_employees: 'All {{state}} employees',
        working_today: '{{state}} employees working today',
        no_employees: 'No employees',
        off_today: '{{state}} employees off today',
        filter_message: '{{- employees}} of {{- schedule}}',
      },
    },

    people_search_screen: {
      search_hint: 'Please enter a name to continue',
      search_results: 'Results',
      no_search_results: 'Sorry. No users matched your search. Please try again with another name.',
    },

    user_menu_screen: {
      update_profile: 'Update Profile',
      my_availability: 'My Availability',
      rate_us_suggestion: 'Find this app helpful? Help us spread the word.',
      rate_us: 'Rate Us',
      sign_out_confirmation: 'Sign out?',
    },

    about_screen: {
      title: 'About',
      legal: 'Legal',
      terms: 'Terms of Service',
      privacy: 'Privacy Policy',
    },

    company_management_screen: {
      title: 'My Company',
      positions: 'Positions',
      payroll_setup: 'Payroll Setup',
      access_management: 'Access Management',
      general: {
        title: 'General',
        timezone: 'Timezone',
        timezone_description:
          'Timezone is based on the location of the person who created this business account. Changing the timezone will affect time-dependent features on Norvik.',
        typical_work_hours: 'Typical Work Hours',
        common_shift_time: 'Common Shift Time',
        week_starts_on: 'First Day of Week',
        update_week_starts_on_confirmation: 'The app will reload for the change to take effect.',
      },
      clock_in_methods: {
        title: 'Clock in methods',
        facial_recognition: {
          title: 'Photo',
          description: 'To clock in, taking a selfie at the work location is required.',
        },
        locations: {
          title: 'Location',
          description: 'To clock in, recording GPS at the work location is required.',
        },
        wifi_network: {
          title: 'Wifi Network',
          description: 'To clock in, accessing the Wifi network of the work location is required.',
        },
      },
      scheduling: {
        title: 'Scheduling',
        private_scheduling: {
          title: 'Private Scheduling',
          description: 'Employees can only see their own schedules',
        },
        auto_clock_out_duration: {
          title: 'Auto Finish Shifts After',
          description: "Shifts will be automatically finished {{duration}} after the shift's end time",
        },
      },
      breaks: {
        title: 'Breaks',
        auto_deduct_unpaid_breaks: {
          title: 'Auto Deduct Unpaid Breaks',
          description:
            "Unpaid break time scheduled during shifts is automatically deducted from timesheets when employees don't clock out during breaks",
        },
      },
      timesheets: {
        auto_round: {
          title: 'Automatically Round Timesheets',
          description:
            "When enabled, timesheets will be automatically rounded according to the settings below after being generated from shift work. When disabled, timesheets won't be automatically rounded, but you can manually round them using the settings provided.",
        },
        round_start_time_to_scheduled_time_if_earlier: {
          title: 'Round Start Time to Scheduled Time if Earlier',
          description:
            'If enabled, the start time on the timesheet will be rounded to the scheduled start time if the recorded start time is earlier than scheduled. If the recorded start time is later than scheduled, it will be rounded based on the settings below.',
        },
        round_start_time: {
          title: 'Rounding Start Time',
          description: 'This setting controls how the start time on the timesheet will be rounded.',
        },
        round_end_time_to_scheduled_time_if_after: {
          title: 'Round End Time to Scheduled Time if Later',
          description:
            'If enabled, the end time on the timesheet will be rounded to the scheduled end time if the recorded end time is later than scheduled. If the recorded end time is earlier than scheduled, it will be rounded based on the settings below.',
        },
        round_end_time_to_scheduled_time_if_earlier: {
          title: 'Round End Time to Scheduled Time if Earlier',
          description:
            'If enabled, the end time on the timesheet will be rounded to the scheduled end time if the recorded end time is earlier than scheduled. If disabled, the end time will be rounded based on the settings below.',
        },
        round_end_time: {
          title: 'Rounding End Time',
          description: 'This setting controls how the end time on the timesheet will be rounded.',
        },
        round_break_to_scheduled_break_if_shorter: {
          title: 'Round Break Time to Scheduled Duration if Shorter',
          description:
            "If enabled, the break duration on the timesheet will be rounded to the scheduled break duration if it's shorter than the scheduled time. If the break duration is longer than scheduled, it will be rounded based on the settings below.",
        },
        round_break: {
          title: 'Rounding Break Time',
          description: 'This setting controls how the break time on the timesheet will be rounded.',
        },
        no_rounding: 'No Rounding',
        rounding_description:
          'Only pending timesheets generated from shift work will be rounded. Manually submitted timesheets and those generated from leave will not be rounded.',
        rounding_type_description: 'Example: {{original}} will be rounded to {{rounded}}.',
      },
      footer: `Find more settings in our web app at ${WebDashboard.host}.\n\nThank you for your support ❤️`,
    },

    company_management_schedules_screen: {
      title: 'Schedules',
      description:
        'A schedule is a way to group employees. You add shifts to a schedule. A schedule may be a physical location, a team, or a department.',
      add_button: 'Add Schedule',
      delete_confirmation: 'Permanently delete schedule {{scheduleName}}?',
    },

    company_management_new_schedule_screen: {
      title: 'New Schedule',
      name_placeholder: 'Schedule name',
      default_job_site: 'Default Job Site',
    },

    company_management_edit_schedule_screen: {
      title: 'Edit Schedule',
    },

    company_management_payroll_setup_screen: {
      description:
        'A pay calendar is a schedule setting out the start and end dates for paying your employees. You can set up multiple calendars to pay different employees or groups.',
      pay_period_calendars: 'Pay period calendars',
      delete_confirmation:
        'Permanently delete pay period calendar {{payCalendarPeriodName}}?\nIts employees will be added to the default pay period calendar.',
    },

    company_management_new_pay_period_screen: {
      title: 'New Pay Period',
      name_placeholder: 'Pay Period Name',
      pay_period: 'Pay Period',
      pay_end_date: 'Pay Day',
      last_date_of_month: 'Last date of month',
      upcoming_paydays_preview: 'Upcoming paydays preview',
      employee_note:
        'An employee must belong to a pay period. Newly added employees will be removed from their current pay periods.',
    },

    company_management_edit_pay_period_screen: {
      title: 'Edit Pay Period',
      employee_note:
        'An employee must belong to a pay period. To remove an employee from this pay period, please add them to another one.\nNewly added employees will be removed from their current pay periods.',
    },

    company_management_groups_screen: {
      description:
        'Positions are roles, duties, or tasks available in your business. For example, a store might have "Cashier", "Sales Associate", or "Cleaning".',
      delete_confirmation: 'Permanently delete position {{groupName}}?',
    },

    company_management_group_details_screen: {
      edit_menu_item: 'Edit Position',
      delete_menu_item: 'Delete Position',
      empty_note: 'Looks like there are no members in this position. Tap Edit to add.',
    },

    company_management_new_group_screen: {
      title: 'New Group',
      name_placeholder: 'Group name',
    },

    company_management_edit_group_screen: {
      title: 'Edit Position',
      save_your_changes:
        'When you\'re done editing list members, please hit button "Save" to save your changes',
    },

    company_management_access_management_screen: {
      description:
        'Access Management allows you to customize what information your team can see and what actions they can perform on Norvik. Assign roles to grant specific access levels to certain team members.',
    },

    company_management_edit_access_role_screen: {
      empty: {
        information: 'Looks like there are no members with this access level. Tap Edit to add.',
      },
    },

    notification_setting_screen: {
      allowed: "All good! You've allowed notification permission.",
      unavailable: 'Notifications are not available on this device.',
      title: 'Email Notifications',
      shift_published: 'New Shifts Published',
      shift_published_desc: 'Email me when new shifts are published',
      shift_reminder: 'Shift Reminder',
      shift_reminder_desc: 'Email me when my shift is about to start',
      shift_offer_request: 'Shift Offer Requests',
      shift_offer_request_desc: 'Email me when someone sends me a shift offer request',
      shift_swap_request: 'Shift Swap Requests',
      shift_swap_request_desc: 'Email me when someone sends me a shift swap request',
    },

    reminder_setting_screen: {
      title: 'Reminders',
    },

    privacy_setting_screen: {
      title: 'Privacy & Security',
    },

    employee_screen: {
      top_menu: {
        edit_description: 'Edit employee profile',
        archive_description: 'Archive employee',
        unarchive_description: 'Unarchive employee',
      },
      sample_data_info: 'This is a sample employee. You can delete sample data in Menu > My Company.',
      kiosk_title: 'Time clock kiosk',
      kiosk_pin_code_desc2: 'our time clock kiosk app.',
      archive_member_confirmation: 'Archive {{employeeName}}?',
      unarchive_member_confirmation: 'Unarchive {{employeeName}}?',
      empty_email_warning:
        "Kindly update {{employeeName}}'s email address, or provide them with a join code to access the Norvik app. This will enable them to manage their availability, submit leave requests, clock in for shifts, and perform other necessary tasks.",
      kiosk_pin_code_desc1: '{{employeeName}} can use this code to clock in and clock out with ',
    },

    new_user_screen: {
      title: 'New Member',
      newly_added: 'Newly Added',
      add_member: 'Add Member',
      add_another: 'Add Another',
      done_message: 'Invitation emails will be sent to new members shortly.',
      success_message: 'Member added! Tap "Add another" to add another member',
      protip:
        'Pro Tip: Add team members without email addresses, then share the join code with your team. Newly joined employees who use the join code can choose team members without email addresses to complete their account setup.',
    },

    edit_user_profile_screen: {
      photo: 'Profile picture',
      photo_too_small: 'File too small',
      photo_not_uploaded: 'The profile was saved, but the picture could not be uploaded. Please try again.',
      email_kept: 'An email address can be replaced, but not removed. Everything else was saved.',
      update_avatar: 'Update profile picture',
      remove_avatar: 'Remove profile picture',
    },

    new_job_site_screen: {
      title: 'New Job Site',
      description:
        'Job sites are working locations. They are useful when you schedule employees who travel to different places to work. You can set the default job site for schedules in My Company > Schedules.',
      empty: 'No job sites available yet',
      no_search_results: 'Sorry. No job sites matched your search. Please try again with another name.',
      add_button: 'Add new job site',
      name_placeholder: "Job site's name",
      address_placeholder: 'Physical address (E.g. 890 Fifth Avenue)',
      note_placeholder:
        "+ Add some note here. It will be auto-filled to the shift's note when creating a new shift...",
      got_wifi: 'Employees can connect to this wifi to clock in.',
      ask_to_apply_current_wifi: 'After wifi is set, employees can connect to this wifi to clock in.',
      pay_rate: 'Pay Rate',
      pay_rate_unit: 'units/hour',
      schedules_note: 'If no schedules are selected, this job site will be accessible to all schedules.',
      wifi_permission_denied:
        "Please allow location access to set up this location's wifi. Then employees can connect to this wifi to clock in.",
      cannot_get_wifi_info:
        "Please connect to a network to set up this location's wifi. Then employees can connect to this wifi to clock in.",
      address_not_found: 'No address found. Try the street and the town.',
      address_search_failed: 'Addresses could not be looked up. Check your internet connection.',
      geographic_error_message:
        'Cannot determine address of this location. Please select an address from the dropdown list.',
    },

    edit_job_site_screen: {
      title: 'Edit Job Site',
      delete_confirmation: 'Permanently delete job site {{jobSiteName}}?',
    },

    add_your_team_screen: {
      title: 'Add your team',
      description: 'Add more members to your team to start scheduling and chatting',
      add_team_member: 'Add email manually',
      share_join_code: 'Share join code',
      join_code_desc:
        'Newly joined employees who have used the join code can select team members without email addresses to finalize their account setup.',
      import_from_contacts: 'Import from phone contacts',
    },

    share_join_code_screen: {
      title: 'Share join code',
      description: 'Send this secret code to your team so they can join quickly',
      tap_to_share: 'Tap to share',
      enable: 'Enable secret code',
      enable_description: "Team members can use the code to join your\nteam's account",
      require_approval: 'Require approval',
      require_approval_description: "Team members need your approval to join your\nteam's account",
      how_to_use_step_1: 'Copy the code',
      how_to_use_step_2: 'Send the code to your team members',
      how_to_use_step_4: 'Approve or Reject join requests',
      join_code_message: {
        title: '{{userName}} invited you to Norvik. Join Now!',
        content:
          'Your secret code to join Norvik is {{code}}.\nTo get started, visit this link to install the app and complete your registration using this code.\n{{- downloadAppUrl}}',
      },
      expired_on: 'The above code will be expired on',
      how_to_use: 'How to use this code?',
      how_to_use_step_3: 'Help team members install Norvik and use the code to send join requests',
      warning:
        '⚠️ If you have previously added team members without email addresses, newly joined employees can choose these existing team members to complete their account setup.',
    },

    get_started_steps_screen: {
      add_positions_screen: {
        title: 'Add Positions',
        subtitle: 'Positions can be roles, duties, or tasks available in your business',
        add_another_position: '+ Add your own',
        note: 'You can add and edit positions later in Menu > My Company.',
      },
      add_address_screen: {
        title: 'Add Main Address',
        subtitle: 'This will be used as the default clock-in location',
        note: 'You can add more locations later in Menu > My Company if your business has several branches/locations or your employees have to travel to different places to work.',
        no_address_warning:
          'Without an address, Norvik cannot detect when employees clock in too far from the clock-in location.\nContinue anyway?',
        no_geo_warning:
          'Cannot determine location of this address. Norvik cannot detect when employees clock in too far from the clock-in location.\nContinue anyway?',
      },
      add_work_time_screen: {
        title: 'Add Work Time',
        subtitle: "We'll suggest smart shift time so you can assign shifts faster",
        common_shift_time_note:
          'Common shift time will be used as the default shift time when creating shifts.',
        typical_work_hours: "What's the typical shift duration of your business?",
        typical_work_hours_error: 'Typical shift duration must be greater than 0',
        common_shift_time: "What's the common shift time in your business?",
        night_shift_info: 'You selected the time from {{startTime}} to {{endTime}} of the next day.',
        warning:
          'The typical work duration ({{typicalWorkDuration}}) does not match the common shift time ({{commonShiftDuration}})\nContinue anyway?',
      },
      add_your_team_screen: {
        title: 'Add Your Team',
        subtitle: 'Add a member to this account to start scheduling and chatting',
        note: 'You can add more employees and edit their details later.',
        add_email: 'Add email now',
        sample_data_note: "We've added some sample employees for you. ",
        join_code: ' Alternatively, you can add members using the methods below.',
        member_added: '{{name}} was added to your team.',
        positions_desc: 'What does {{name}} do?',
        no_email_warning:
          "Ensure that you update {{userName}}'s email address at your earliest convenience so that they can log in to the Norvik app for tasks such as updating availability, requesting leave, sending messages, and clocking in for shifts.",
      },
      build_your_first_schedule_screen: {
        title: 'Assign Your First Shift',
        subtitle: 'Select time and position for the shift you want to assign',
        breaks_note:
          'You can choose how unpaid breaks are calculated (automatically deducted from timesheets or clocked out by employees) in Menu > My Company.',
        published_success: 'Shift published! 🎉',
        assignee_subtitle:
          'Select who would be responsible for the {{position}} shift on {{date}} from {{startTime}} to {{endTime}}',
        assignee_subtitle_without_position:
          'Select who would be responsible for the shift on {{date}} from {{startTime}} to {{endTime}}',
        publish_assigned_shift_subtitle:
          'Publish this shift to notify {{assigneeName}}. {{assigneeName}} needs to confirm their shift after receiving notification.',
        published_success_subtitle:
          'After confirming, {{assigneeName}} can clock in for this shift using the Norvik app. Then timesheets will be submitted for you to review.',
      },
      book_demo_screen: {
        title: 'Need Extra Help?',
        subtitle: 'Set up your account with the help from our experts',
        content:
          'If you need help, please book a free tutorial with us to learn how Norvik works.\nOur experts will contact you shortly.',
        note: "It's totally free. Our experts will answer all your questions and help you set up your account with no charge.",
        book_now: 'Book now',
      },
    },

    onboarding_feedback_screen: {
      subtitle:
        'Hi {{name}}, please take a second to finish the following survey to earn up to {{amount}} credits to your account.',
      leave_request: 'Leave Request',
      rate_bad: "It wasn't good",
      rate_ok: 'It was OK',
      rate_great: 'It was great',
      reason: {
        lack_of_features: 'It lacks the features I need',
        hard_to_use: "It's hard to use. I need more guidance",
        buggy: "It's buggy and not reliable",
        cumbersome: 'It kinda works but is quite cumbersome',
        just_feeling: 'I just feel it needs to be improved',
        dont_care: "I don't care. Just close this survey",
      },
      explanation_question_placeholder: 'Your thoughts',
      thanks_message: 'We appreciate your feedback!',
      rate_question: 'How has your experience with the Norvik app been so far?',
      rate_question_error: 'Please tell us how you feel',
      needed_features_question: 'Which improvements would you like to see most from the Norvik app?',
      needed_features_question_error: 'Please select at least one answer',
      reason_question: 'Why do you feel that way?',
      reason_question_error: 'Please tell us why you feel that way',
      explanation_question: 'Do you have any comments or suggestions for us?',
    },

    nomination_screen: {
      title: 'Nomination Badges',
      empty: '{{employeeName}} has not been nominated for any badges yet',
    },

    industries: {
      cleaning: 'Cleaning',
      food_beverages: 'Food, Beverages',
      construction: 'Construction',
      healthcare: 'Healthcare',
      entertainment: 'Entertainment',
      hospitality: 'Hospitality',
      field_services: 'Field Services',
      logistics: 'Logistics',
      retail: 'Retail',
      other: 'Other',
    },

    welcome_note_owner: {
      you_good: "You're all good!",
      config_more: 'Make it yours',
      config_more_sub:
        'Tap "..." at the bottom tab to customize Norvik to your needs or learn how to use the app.',
      sample_data_step_loading: {
        creating_employee: 'Creating sample employees...',
        creating_schedule: 'Creating sample shifts...',
        creating_leave: 'Creating sample leave requests...',
        creating_timesheet: 'Creating sample timesheets...',
        creating_unavailability: 'Creating sample unavailabilities...',
        finishing: 'Finishing...',
        done: 'Done.',
      },
      start_with_sample_data: 'Start with sample data',
      welcome_next: 'Start from scratch',
      feedback: 'Send us your feedback',
      feedback_sub: 'Tell us what works and what is missing, so that we can make the app better for you.',
      ready_going: "If you're already familiar with Norvik, you can start from scratch.",
      sample_data_title: 'How to get started?',
      sample_data_sub:
        "If you're new to Norvik, we've added some sample data so you can experience the app more easily. You can delete the data at any time.",
      welcome: 'Welcome to Norvik',
      welcome_sub: 'A better way to schedule, connect, and manage your team.',
    },
  },
} as const;
