import type { UnfinishedTranslationTable } from '#/i18n/TranslationTable';

export const translate: UnfinishedTranslationTable = {
  translation: {
    planning: 'Planer',
    schedule: 'Zeitplan',
    language: 'Sprache',
    english: 'Englisch',
    french: 'Französisch',
    vietnamese: 'Vietnamesisch',
    spanish: 'Spanisch',
    german: 'Deutsch',
    unpaid_break: 'Unbezahlte Pause',
    cannot_work: 'Kann nicht arbeiten',
    name: 'Name',
    yesterday: 'Gestern',
    today: 'Heute',
    today_short: 'Heute',
    tomorrow: 'Morgen',
    system: 'System',
    shift: 'Schicht',
    time_off: 'Freizeit',
    employee: 'Mitarbeiter',
    employee_plural: 'Mitarbeiter',
    employeeWithCount: '{{count}} Mitarbeiter',
    employeeWithCount_plural: '{{count}} Mitarbeiter',
    member: 'Mitglied',
    timesheet: 'Stundenzettel',
    timesheet_plural: 'Stundenzettel',
    leave_request: 'Urlaubsantrag',
    leave: 'Verlassen',
    claim: 'Anspruch',
    channel: 'Kanal',
    announcement: 'Ankündigung',
    position: 'Position',
    draft: 'Entwurf',
    opening: 'Eröffnung',
    pending: 'Ausstehend',
    awaiting_approval: 'Wartet auf Genehmigung',
    details: 'Details',
    status: 'Status',
    clockin: 'Einstempeln',
    clockout: 'Ausstempeln',
    start_break: 'Pause beginnen',
    end_break: 'Pause beenden',
    unscheduled_shift: 'UNGEPLANTE SCHICHT',
    filter: 'Filter',
    inbox: 'Posteingang',
    team_shifts: 'Team-Schichten',
    my_shifts: 'Meine Schichten',
    term_description: 'Indem Sie fortfahren, stimmen Sie zu ',
    our_terms_and_policies: 'unseren Nutzungsbedingungen und Richtlinien',
    unavailable: 'Nicht verfügbar',
    preferred_working_time: 'Bevorzugte Arbeitszeit',
    join_code: 'Beitrittscode',
    manager: 'Manager',
    shift_offer: 'Schichtangebot',
    shift_swap: 'Schichttausch-Angebot',
    archive: 'Archivieren',
    unarchive: 'Wiederherstellen',
    feedback: 'Feedback',
    attendance_tracking: 'Anwesenheitsverfolgung',
    job_site: 'Arbeitsplatz',
    kiosk_pin_code: 'Kiosk-PIN',
    public_holiday: 'Feiertag',
    chats: 'Chats',
    message_board: 'Nachrichtentafel',

    form: {
      recurrence_input: {
        after_occurences: 'Nach {{count}} Auftreten',
        after_occurences_plural: 'Nach {{count}} Auftreten',
      },
    },

    flash_message: {
      success: {
        description: {
          added: '{{model}} hinzugefügt',
          created: '{{model}} erstellt',
          saved: '{{model}} gespeichert',
          updated: '{{model}} aktualisiert',
          deleted: '{{model}} gelöscht',
          approved: '{{model}} genehmigt',
          approved_plural: '{{model}} genehmigt',
          rejected: '{{model}} abgelehnt',
          unlocked: '{{model}} entsperrt',
          submitted: '{{model}} eingereicht',
          claimed: '{{model}} beansprucht',
          withdrawn: '{{model}} zurückgezogen',
          canceled: '{{model}} storniert',
          confirmed: '{{model}} bestätigt',
          finished: '{{model}} abgeschlossen',
          published: '{{model}} veröffentlicht',
          published_plural: '{{model}} veröffentlicht',
          copied: '{{model}} kopiert',
          copied_plural: '{{model}} kopiert',
          invited: 'Einladung gesendet',
          archived: '{{model}} archiviert',
          unarchived: '{{model}} nicht archiviert',
          exported: '{{model}} exportiert',
        },
        message: 'Erfolg',
      },
      error: {
        message: 'Fehler',
      },
    },

    datetime: {
      day: 'Tag',
      hour: 'Stunde',
      minute: 'Minute',
      second: 'Sekunde',
      day_names: {
        short: {
          sun: 'S',
          mon: 'M',
          tue: 'D',
          wed: 'M',
          thu: 'D',
          fri: 'F',
          sat: 'S',
        },
        full: {
          sun: 'Sonntag',
          mon: 'Montag',
          tue: 'Dienstag',
          wed: 'Mittwoch',
          thu: 'Donnerstag',
          fri: 'Freitag',
          sat: 'Samstag',
        },
      },
    },

    relative_time: {
      now: 'Jetzt',
      sec_ago: 'Vor {{count}} Sekunde',
      sec_ago_plural: 'Vor {{count}} Sekunden',
      min_ago: 'Vor {{count}} Minute',
      min_ago_plural: 'Vor {{count}} Minuten',
      hour_ago: 'Vor {{count}} Stunde',
      hour_ago_plural: 'Vor {{count}} Stunden',
      day_ago: 'Vor {{count}} Tag',
      day_ago_plural: 'Vor {{count}} Tagen',
      month_ago: 'Vor {{count}} Monat',
      month_ago_plural: 'Vor {{count}} Monaten',
      year_ago: 'Vor {{count}} Jahr',
      year_ago_plural: 'Vor {{count}} Jahren',
    },

    relative_distance: {
      meter: '{{count}}m',
      meter_plural: '{{count}}m',
      kilometer: '{{count}}km',
      kilometer_plural: '{{count}}km',
    },

    shifts_schedule_screen: {
      filter: {
        with_position: '{{position}} {{shifts}}',
        with_states: '{{states}} {{shifts}}',
      },
      copy_select_week: 'Bitte wählen Sie die Woche aus, von der Sie kopieren möchten',
      copy_warning:
        '⚠️ Wenn Sie bereits Schichten für diese Woche hinzugefügt haben, kann das Kopieren zu doppelten Schichten führen.',
      tour_text: 'Wie man mit Norvik plant',
    },

    shift_details_screen: {
      norvik_notices: 'Notizen von Norvik',
    },

    walkthrough: {
      scheduler: {
        welcome: {
          title: 'Norvik Scheduler 🗓️',
        },
      },
    },

    timeclock: {
      wifi: 'Wifi',
    },

    timesheets_screen: {
      approve_all_confirmation: '{{count}} ausstehende Stundenzettel darüber genehmigen?',
      approve_all_confirmation_plural: '{{count}} ausstehende Stundenzettel darüber genehmigen?',
      empty: {
        button_description: '',
      },
    },

    new_timesheet_screen: {
      multi_days_note: '{{fromDate}}, {{fromTime}} - {{toDate}}, {{toTime}}',
    },

    messages_screen: {
      manage_channel_description: '',
    },

    direct_messages_screen: {
      empty_state_desc: 'Alle Teammitglieder, die diese Nachricht gelesen haben, werden hier angezeigt.',
    },

    today_tasks_screen: {
      filter_empty: {
        headline: '',
        body: '',
      },
    },

    task_lists_screen: {
      filter_empty: {
        headline: '',
        body: '',
      },
    },

    workspace_screen: {
      rate_us: 'Gefällt Ihnen Norvik? Bewerten Sie uns!',
    },

    company_dashboard_screen: {
      title: 'Dashboard',
      filter_message: {
        default: '',
      },
    },

    app_tour: {
      timesheets: {
        description:
          'Norvik erfasst automatisch und sicher die Stundenzettel der Mitarbeiter. Überprüfen, bearbeiten und genehmigen Sie Stundenzettel für eine genaue Gehaltsabrechnung.',
      },
    },

    product_tour_screen: {
      title: 'Wie Norvik funktioniert',
    },

    welcome_screen: {
      slide4: {
        title: 'Mehr gemeinsam erreichen',
      },
    },

    sign_up_welcome_screen: {
      sub_title: '',
    },

    sign_up_employee_congrats_screen: {
      callout_approved: '',
    },

    sign_in_verification_screen: {
      sub_title_phone:
        'Bitte geben Sie den OTP-Code ein, den wir an\n{{phoneNumber}}\ngesendet haben.\nOTP ist 30 Minuten gültig.',
      sub_title_email:
        'Bitte geben Sie den OTP-Code ein, den wir an\n{{email}}\ngesendet haben.\nOTP ist 30 Minuten gültig.',
    },

    select_workspace_screen: {
      greeting_with_user: 'Hey {{currentUserName}} 👋',
    },

    language_screen: {
      change_language_confirmation: 'Die App wird neu geladen, damit die Änderung wirksam wird.',
    },

    delete_account_screen: {
      desc2: 'Um Ihr Konto zu löschen, senden Sie eine Anfrage an unser Support-Team. ',
    },

    employee_screen: {
      kiosk_pin_code_desc2: 'unserer Zeitstempel-App ein- und auszuchecken.',
      kiosk_pin_code_desc1: '{{employeeName}} kann diesen Code verwenden, um mit ',
    },

    get_started_steps_screen: {
      add_your_team_screen: {
        sample_data_note: 'Wir haben einige Beispielmitarbeiter für Sie hinzugefügt. ',
        join_code: ' Oder Sie können Mitglieder mit den folgenden Methoden hinzufügen.',
      },
    },

    welcome_note_owner: {
      welcome: 'Willkommen bei Norvik',
    },
  },
};
