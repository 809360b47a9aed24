/*
 * Holds the German texts as a tree whose paths, joined by dots, are the keys that `t` looks up:
 * `datetime.day_names.full.sun` leads to "Sonntag". Groups only structure the tree and have no
 * text of their own. A key that is not found here is looked up in the English table, and after
 * that the key itself is shown. The host of the web dashboard is put into two of the texts when
 * the module loads; the other values are put in at each lookup, through the names in double
 * braces.
 */
import { WebDashboard } from '#/core/WebDashboard';
import type { TranslationTable } from '#/i18n/TranslationTable';

/**
 * Placeholder names must match the values passed by the callers, which are checked against the
 * English text: a misspelt name here leaves a gap in the sentence. Whether a key has a plural is
 * also decided by the English table. With a count of 1 `shiftWithCount` gives "1 Schicht", with 3
 * its `_plural` gives "3 Schichten"; if the German plural were absent, the English one would
 * appear. A text used within a sentence keeps its capital unless its first word is in the list of
 * small words in I18n, so a new text beginning with an adjective or a verb may need an entry
 * there.
 */
export const translate: TranslationTable = {
  translation: {
    accessibility: {
      switch_camera: 'Kamera wechseln',
      show_my_location: 'Meinen Standort zeigen',
      dialog: 'Dialog',
      loading: 'Wird geladen',
      refresh: 'Aktualisieren',
      more_options: 'Weitere Optionen',
      select_country: 'Land auswählen',
      row_actions: 'Aktionen',
      bold: 'Fett',
      italic: 'Kursiv',
      link: 'Link',
      task_list: 'Aufgabenliste',
      headings: 'Überschriften',
      heading: 'Überschrift {{level}}',
      code: 'Code',
      underline: 'Unterstrichen',
      strike: 'Durchgestrichen',
      quote: 'Zitat',
      ordered_list: 'Nummerierte Liste',
      bullet_list: 'Aufzählung',
      indent: 'Einrücken',
      outdent: 'Ausrücken',
      redo: 'Wiederholen',
      attach_media: 'Fotos oder Videos anhängen',
      remove_attachment: 'Anhang entfernen',
      open_photo: 'Foto öffnen',
      play_video: 'Video abspielen',
      add_reaction: 'Reaktion hinzufügen',
      message_sending: 'Wird gesendet',
      message_sent: 'Gesendet',
      unread: '{{label}}, ungelesen',
    },
    notification_channels: {
      leaveRequest: 'Abwesenheiten',
      shifts: 'Zeitplan',
      messages: 'Nachrichten',
      timesheets: 'Stundenzettel',
      others: 'Sonstiges',
    },
    access_roles: {
      owner: {
        name: 'Inhaber',
        description: 'Voller Zugriff auf den ganzen Arbeitsbereich mit Einstellungen und Mitarbeitern.',
      },
      schedule_manager: {
        name: 'Zeitplan-Manager',
        description: 'Plant und veröffentlicht die Schichten bestimmter Zeitpläne.',
      },
      payroll_admin: {
        name: 'Lohnverwalter',
        description: 'Genehmigt, bearbeitet und exportiert die Stundenzettel des ganzen Teams.',
      },
      employee: {
        name: 'Mitarbeiter',
        description: 'Sieht den eigenen Zeitplan, stempelt ein und aus und beantragt Abwesenheiten.',
      },
      contractor: {
        name: 'Freie Mitarbeit',
        description: 'Übernimmt einzelne Schichten und sieht nur, was dazu gehört.',
      },
    },
    unfinished: 'Nicht beendet',
    home: 'Start',
    planning: 'Planer',
    schedule: 'Zeitplan',
    schedule_plural: 'Zeitpläne',
    scheduleWithCount: '{{count}} Zeitplan',
    scheduleWithCount_plural: '{{count}} Zeitpläne',
    search: 'Suchen',
    language: 'Sprache',
    login: 'Anmelden',
    signup: 'Gratis starten',
    logout: 'Abmelden',
    get_started: 'Loslegen',
    next: 'Weiter',
    english: 'Englisch',
    french: 'Französisch',
    vietnamese: 'Vietnamesisch',
    spanish: 'Spanisch',
    german: 'Deutsch',
    agree: 'Zustimmen',
    cancel: 'Abbrechen',
    canceled: 'Storniert',
    profile: 'Profil',
    timeline: 'Verlauf',
    edit: 'Bearbeiten',
    withdraw: 'Zurückziehen',
    done: 'Fertig',
    save: 'Speichern',
    discard: 'Verwerfen',
    unpaid_break: 'Unbezahlte Pause',
    auto_deducted: 'Automatisch abgezogen',
    manually_added: 'Manuell hinzugefügt',
    total: 'Gesamt',
    confirm: 'Bestätigen',
    confirmed: 'Bestätigt',
    cannot_work: 'Kann nicht arbeiten',
    assignee: 'Zugewiesen an',
    due_date: 'Fällig am',
    priority: 'Priorität',
    new_task: 'Neue Aufgabe',
    name: 'Name',
    first_name: 'Vorname',
    last_name: 'Nachname',
    full_name: 'Vollständiger Name',
    description: 'Beschreibung',
    yesterday: 'Gestern',
    today: 'Heute',
    today_short: 'Heute',
    tomorrow: 'Morgen',
    next_week: 'Nächste Woche',
    none: 'Keine',
    dark_mode: 'Dunkelmodus',
    preference: 'Verfügbarkeit',
    preference_plural: 'Einstellungen',
    notifications: 'Mitteilungen',
    good_morning: 'Guten Morgen',
    good_afternoon: 'Guten Tag',
    good_evening: 'Guten Abend',
    send: 'Senden',
    something_went_wrong: 'Etwas ist schiefgelaufen! Bitte versuchen Sie es später erneut.',
    network_error: 'Etwas ist schiefgelaufen! Prüfen Sie Ihre Internetverbindung und versuchen Sie es erneut',
    on: 'Ein',
    off: 'Aus',
    system: 'System',
    back: 'Zurück',
    shift: 'Schicht',
    shift_plural: 'Schichten',
    shiftWithCount: '{{count}} Schicht',
    shiftWithCount_plural: '{{count}} Schichten',
    at: 'bei',
    at_time: 'um',
    from: 'Von',
    to: 'Bis',
    until: 'Bis',
    duration: 'Dauer',
    time_off: 'Abwesenheit',
    start_time: 'Beginn',
    end_time: 'Ende',
    address: 'Anschrift',
    add_new: 'Neu hinzufügen',
    employee: 'Mitarbeiter',
    employee_plural: 'Mitarbeiter',
    employeeWithCount: '{{count}} Mitarbeiter',
    employeeWithCount_plural: '{{count}} Mitarbeiter',
    weekly: 'Wöchentlich',
    biweekly: '14-täglich',
    monthly: 'Monatlich',
    default: 'Standard',
    member: 'Mitglied',
    member_plural: 'Mitglieder',
    add: 'Hinzufügen',
    add_more: 'Weitere',
    approved: 'Genehmigt',
    personWithCount: '{{count}} Person',
    personWithCount_plural: '{{count}} Personen',
    approve: 'Genehmigen',
    approve_outdated:
      '{{names}}: Hier wurde inzwischen etwas geändert. Bitte prüfen Sie es, bevor Sie genehmigen',
    processed: 'Verarbeitet',
    finished: 'Abgeschlossen',
    finish: 'Abschließen',
    comment: 'Kommentar',
    comment_plural: 'Kommentare',
    commentWithCount: '{{count}} Kommentar',
    commentWithCount_plural: '{{count}} Kommentare',
    date: 'Datum',
    date_plural: 'Tage',
    note: 'Notiz',
    note_plural: 'Notizen',
    note_placeholder: '+ Notiz hinzufügen …',
    timesheet: 'Stundenzettel',
    timesheet_plural: 'Stundenzettel',
    delete: 'Löschen',
    leaves: 'Abwesenheiten',
    leave_request: 'Urlaubsantrag',
    leave_request_plural: 'Urlaubsanträge',
    starting: 'Beginnt',
    starts: 'Beginn',
    ends: 'Ende',
    reason: 'Grund',
    unpaid: 'Unbezahlt',
    paid: 'Bezahlt',
    rejected: 'Abgelehnt',
    reject: 'Ablehnen',
    round: 'Runden',
    leave: 'Verlassen',
    submit: 'Einreichen',
    resubmit: 'Neu einreichen',
    claim: 'Übernehmen',
    channel: 'Kanal',
    publish: 'Veröffentlichen',
    announcement: 'Ankündigung',
    phone: 'Telefonnummer',
    email: 'E-Mail',
    position: 'Position',
    position_plural: 'Positionen',
    draft: 'Entwurf',
    opening: 'Offen',
    pending: 'Ausstehend',
    awaiting_approval: 'Wartet auf Genehmigung',
    awaiting_to_confirm: 'Wartet auf Bestätigung',
    sent: 'Gesendet',
    not_set: 'Nicht angegeben',
    others: 'Sonstiges',
    other: 'Andere',
    details: 'Details',
    apply: 'Anwenden',
    reset: 'Zurücksetzen',
    clear: 'Leeren',
    repeat: 'Wiederholen',
    all: 'Alle',
    status: 'Status',
    create: 'Erstellen',
    clockin: 'Einstempeln',
    clockout: 'Ausstempeln',
    start_break: 'Pause beginnen',
    end_break: 'Pause beenden',
    today_shift: 'HEUTIGE SCHICHT',
    unscheduled_shift: 'UNGEPLANTE SCHICHT',
    unscheduled: 'Ungeplant',
    filter: 'Filter',
    select: 'Auswählen',
    created_at: 'Erstellt am',
    updated_at: 'Geändert am',
    inbox: 'Posteingang',
    team_shifts: 'Team-Schichten',
    my_shifts: 'Meine Schichten',
    channel_purpose_na: 'Zweck des Kanals: k. A.',
    join_now: 'Jetzt beitreten',
    invite: 'Einladen',
    photo: 'Foto',
    upload: 'Hochladen',
    term_description: 'Indem Sie fortfahren, akzeptieren Sie ',
    our_terms_and_policies: 'unsere Nutzungsbedingungen und Richtlinien',
    on_leave: 'Abwesend',
    unavailable: 'Nicht verfügbar',
    preferred_working_time: 'Bevorzugte Arbeitszeit',
    all_day: 'Ganztägig',
    on_shift: 'Im Dienst',
    on_break: 'In der Pause',
    scheduled: 'Eingeplant',
    join_code: 'Beitrittscode',
    copy: 'Kopieren',
    copied: 'Kopiert',
    tap_to_copy: 'Zum Kopieren tippen',
    calendar: 'Kalender',
    message: 'Nachricht',
    awards: 'Abzeichen',
    disabled: 'Deaktiviert',
    skip: 'Überspringen',
    menu: 'Menü',
    all_employees: 'Alle Mitarbeiter',
    open_shift_description:
      'Offene Schichten kann jeder in Ihrem Team übernehmen, sobald sie veröffentlicht sind.',
    new_position_placeholder: 'Position suchen oder neu hinzufügen',
    all_schedules: 'Alle Zeitpläne',
    all_positions: 'Alle Positionen',
    all_statuses: 'Alle Status',
    oops: 'Hoppla!',
    allow: 'Erlauben',
    and: 'und',
    time: 'Zeit',
    sample_data: 'Beispieldaten',
    manager: 'Manager',
    accept: 'Annehmen',
    refused: 'Abgelehnt',
    select_all: 'Alle auswählen',
    deselect_all: 'Alle abwählen',
    shift_offer: 'Schichtangebot',
    shift_swap: 'Schichttausch-Angebot',
    no_data: 'Keine Daten',
    maybe_later: 'Vielleicht später',
    archive: 'Archivieren',
    archived: 'Im Archiv',
    unarchive: 'Wiederherstellen',
    active: 'Im Team',
    missing_info: 'Ohne E-Mail',
    you: 'Sie',
    close: 'Schließen',
    read_all: 'Alle gelesen',
    mark_all_as_read: 'Alle gelesen ({{count}})',
    late: 'Verspätet',
    absent: 'Nicht erschienen',
    feedback: 'Feedback',
    thankyou: 'Vielen Dank',
    open_settings: 'Einstellungen öffnen',
    refetch: 'Neu laden',
    attendance_tracking: 'Anwesenheits-\nverfolgung',
    warning: 'Achtung',
    continue: 'Weiter',
    job_site: 'Arbeitsplatz',
    job_site_plural: 'Arbeitsplätze',
    reactions: 'Reaktionen',
    seen_by: 'Gelesen von',
    logged_from: 'Erfasst aus',
    manually: 'Manuell',
    web_version: 'Web-Version',
    yes: 'Ja',
    no: 'Nein',
    session_expired: 'Sitzung abgelaufen!',
    session_expired_message: 'Bitte melden Sie sich erneut an, um fortzufahren',
    got_it: 'Verstanden',
    call_this_number: 'Diese Nummer anrufen',
    '24_hour_time': '24-Stunden-Format',
    shift_countdown_timer: 'Countdown zur Schicht',
    open_in_maps: 'In Karten öffnen',
    closer: 'Nächster Wert',
    earlier: 'Früher',
    later: 'Später',
    shorter: 'Kürzer',
    longer: 'Länger',
    before: 'Vorher',
    after: 'Nachher',
    no_changes: 'Keine Änderungen',
    retry: 'Erneut versuchen',
    load_failed: 'Konnte nicht geladen werden.',
    load_more_failed: 'Weitere Einträge konnten nicht geladen werden.',
    load_failed_offline:
      'Die Daten können nicht geladen werden. Schalten Sie WLAN oder mobile Daten ein und versuchen Sie es erneut',
    load_failed_no_access: 'Sie haben keinen Zugriff auf diesen Eintrag oder er wurde bereits gelöscht',
    load_photo_failed: 'Das Foto konnte nicht geladen werden.',
    not_supported: 'Nicht unterstützt',
    keep_editing: 'Weiter bearbeiten',
    discard_input: 'Ihre Eingaben gehen verloren.',
    google_calendar: 'Google Kalender',
    iphone_calendar: 'iPhone-Kalender',
    open_url_failed: '{{url}} konnte nicht geöffnet werden',
    kiosk_pin_code: 'Kiosk-PIN',
    invalid: 'Ungültig',
    public_holiday: 'Feiertag',
    closed_business: 'Betrieb geschlossen',
    suggested: 'Vorschläge',
    message_removed: 'Diese Nachricht wurde entfernt',
    contacts_not_invited: 'Nicht eingeladen, weil die E-Mail-Adresse ungültig oder doppelt ist: {{names}}',
    contacts: 'Kontakte',
    no_contacts_found: 'Keine Kontakte gefunden',
    birthday: 'Geburtstag',
    confirmation: 'Bestätigung',
    chats: 'Chats',
    message_board: 'Nachrichtentafel',
    message_board_plural: 'Nachrichtentafeln',
    acknowledged: 'Bestätigt',
    undo: 'Rückgängig',
    private: 'Privat',
    title: 'Titel',
    subscriber: 'Abonnent',
    subscriber_plural: 'Abonnenten',
    acknowledgement: 'Bestätigung',
    acknowledgement_plural: 'Bestätigungen',
    see_more: 'Mehr anzeigen',
    complete: 'Erledigen',
    completed: 'Erledigt',
    task_details: 'Aufgabendetails',
    sub_tasks: 'Teilaufgaben',
    step_indicator: 'Schritt {{step}} von {{total}}',

    form: {
      date_time_field: {
        date_picker_title: 'Oder ein anderes Datum wählen',
      },
      schedule_select: {
        empty: {
          title: 'Keine Zeitpläne',
          body: 'Sie sind noch keinem Zeitplan zugewiesen. Bitte wenden Sie sich für weitere Informationen an Ihren Manager.',
        },
        of_employee: 'Dies sind die Zeitpläne von {{employeeName}}',
      },
      group_select: {
        user_groups: 'Positionen des Mitarbeiters',
        team_groups: 'Positionen im Team',
        recommended_groups: 'Empfohlene Positionen',
        add_position: 'Position hinzufügen',
      },
      job_site_select: {
        description:
          'Arbeitsplätze sind Einsatzorte. Sie sind nützlich, wenn Sie Mitarbeiter einplanen, die an verschiedenen Orten arbeiten.',
      },
      select_field: {
        empty: 'Noch keine Einträge.',
      },
      recurrence_input: {
        not_repeat: 'Keine Wiederholung',
        repeat_end_on: 'Wiederholung endet',
        end_on: 'Endet',
        not_end: 'Endet nie',
        after_number_occurences: 'Nach einer Anzahl von Terminen',
        on_date: 'Am Datum',
        on_a_date: 'An einem Datum',
        same_day_each_month: 'Jeden Monat am selben Tag',
        every_day: 'Jeden Tag',
        every_week: 'Jede Woche',
        every_2_weeks: 'Alle 2 Wochen',
        every_month: 'Jeden Monat',
        every_year: 'Jedes Jahr',
        after_occurences: 'Nach {{count}} Termin',
        after_occurences_plural: 'Nach {{count}} Terminen',
        every_days: 'Alle {{count}} Tage',
        every_weeks: 'Alle {{count}} Wochen',
        every_months: 'Alle {{count}} Monate',
        every_years: 'Alle {{count}} Jahre',
        month_day: 'am {{day}}.',
      },
      rich_text_input: {
        link_placeholder: 'Webadresse',
        insert_link: 'Einfügen',
        not_read: 'Der Text konnte nicht gelesen werden. Bitte versuchen Sie es erneut.',
      },
      validations: {
        string: {
          nonEmpty: {
            short: 'Erforderlich',
            long: 'Bitte eingeben: {{fieldName}}',
          },
          email: {
            short: 'Ungültig',
            long: 'Ungültige Angabe: {{fieldName}}',
          },
          phone: {
            short: 'Ungültig',
            long: 'Ungültige Angabe: {{fieldName}}',
          },
        },
        option: {
          nonNone: {
            short: 'Erforderlich',
            long: 'Bitte auswählen: {{fieldName}}',
          },
        },
        array: {
          nonEmpty: {
            short: 'Erforderlich',
            long: 'Bitte mindestens einen Eintrag auswählen: {{fieldName}}',
          },
        },
        int: {
          greater_than: {
            short: 'Muss größer als {{number}} sein',
            long: '{{fieldName}} muss größer als {{number}} sein',
          },
          less_than: {
            short: 'Muss kleiner als {{number}} sein',
            long: '{{fieldName}} muss kleiner als {{number}} sein',
          },
        },
      },
      employee_select: {
        of_schedule: 'Dies sind die Mitarbeiter im Zeitplan {{scheduleName}}',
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
          unarchived: '{{model}} wiederhergestellt',
          exported: '{{model}} exportiert',
        },
        message: 'Erfolg',
      },
      error: {
        description: {
          unauthorized: 'Sie haben nicht die nötigen Rechte für diese Aktion',
          invalid_code: 'Ihr Code ist ungültig',
          invalid_action:
            'Diese Aktion konnte nicht ausgeführt werden. Bitte versuchen Sie es später erneut.',
          already_joined: 'Sie sind diesem Arbeitsbereich bereits beigetreten',
          record_not_found: 'Sie haben keine Rechte für diesen Eintrag oder er wurde bereits gelöscht',
        },
        message: 'Fehler',
      },
    },

    datetime: {
      day: 'Tag',
      hour: 'Stunde',
      minute: 'Minute',
      second: 'Sekunde',
      day_unit: 'T',
      hour_unit: 'h',
      minute_unit: 'min',
      second_unit: 's',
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

    permission: {
      location_required: 'Standortzugriff erforderlich',
      location_required_messgage:
        'Norvik benötigt Zugriff auf Ihren aktuellen Standort, damit Sie ein- und ausstempeln können',
    },

    accordion: {
      no_item: 'Keine Einträge',
    },

    recurrence_edit_type: {
      title: {
        delete: 'Wiederkehrende {{recordName}} löschen?',
        update: 'Wiederkehrende {{recordName}} ändern?',
      },
      this: 'Nur diese {{recordName}}',
      this_and_following: 'Diese und künftige {{recordName}}',
      all: 'Alle {{recordName}}',
    },

    feature_disabled: {
      desc: 'Diese Funktion ist für Ihren Arbeitsbereich derzeit deaktiviert. Bitte wenden Sie sich für weitere Informationen an Ihren Manager.',
    },

    new_updates_modal: {
      title: {
        available: 'Neues Update verfügbar',
        required: 'Update erforderlich',
      },
      update_now: 'Jetzt aktualisieren',
      version: 'Neue Version: {{version}}',
      current_version: '*Aktuelle Version: {{version}}',
      required_note: 'Bitte aktualisieren Sie die App, um fortzufahren',
    },

    request_notifications_permission_screen: {
      title: 'Verpassen Sie nichts!',
      subtitle:
        'Erlauben Sie Mitteilungen, um Neuigkeiten, Anfragen und Nachrichten Ihres Teams sofort zu erhalten',
      content: {
        manager: {
          shift: {
            title: 'Wartet auf Genehmigung 🚀',
            body: '{{employeeName}} möchte die Schicht am {{time}} anbieten | {{extra}}',
          },
          timesheet: {
            title: 'Wartet auf Genehmigung 🚀',
            body: '{{employeeName}} hat am {{time}} einen Stundenzettel eingereicht | 7h 30min',
          },
          leave_request: {
            title: 'Wartet auf Genehmigung 🚀',
            body: '{{employeeName}} hat am {{time}} einen Urlaubsantrag eingereicht | 7h 30min | Urlaub',
          },
          shift_request: {
            title: 'Wartet auf Genehmigung 🚀',
            body: '{{employeeName}} möchte die Schicht am {{time}} tauschen',
          },
        },
        employee: {
          title: 'Schicht beginnt in {{distance}} Minuten ⏰',
        },
      },
      note: 'Wir senden Ihnen keine Werbung, sondern nur Mitteilungen zu Ihrer Arbeit.',
      allow_now: 'Mitteilungen erlauben',
      maybe_later: 'Vielleicht später',
    },

    no_internet_screen: {
      headline: 'Keine Internetverbindung',
    },

    schedule_tour: {
      assign_shifts: {
        title: 'Schichten in Sekunden zuweisen',
        description:
          'Tippen Sie auf eine leere Zelle, um eine neue Schicht zu erstellen.\nHalten Sie eine Schicht gedrückt, um sie anzusehen, zu bearbeiten oder zu löschen.',
      },
      view_shifts_by_week: {
        title: 'Schichten nach Woche ansehen',
        description: 'Wischen Sie nach links oder rechts, um die Schichten anderer Wochen zu sehen.',
      },
      view_shifts_by_persion_or_date: {
        title: 'Schichten nach Person oder Datum ansehen',
        description:
          'Tippen Sie auf einen Mitarbeiter oder ein Datum, um Schichten zu sehen.\nHalten Sie einen Mitarbeiter gedrückt, um ihn an den Anfang der Liste zu setzen.',
      },
      share_shifts: {
        title: 'Zeitpläne sofort teilen',
        description:
          'Tippen Sie nach dem Zuweisen der Schichten auf „Veröffentlichen“, um die Mitarbeiter über neue Zeitpläne zu benachrichtigen.',
      },
      view_staff: {
        title: 'Stunden und Anwesenheit im Blick',
        description: 'Sehen Sie, wer seine Schicht angetreten hat, wer im Dienst ist und wer frei hat.',
      },
      try_web_app: {
        title: 'Alle Funktionen in der Norvik-Desktopversion nutzen',
        description:
          'Öffnen Sie {{- webAppUrl}} am Computer: Dort finden Sie alle Funktionen und planen dank größerem Bildschirm und Tastenkürzeln noch einfacher.',
      },
    },

    cannot_work_modal: {
      title: 'Sie können nicht arbeiten?',
      headline: 'Vertretung für Ihre Schicht finden',
      offer: 'Schicht anbieten',
      offer_desc: 'Laden Sie verfügbare Teammitglieder ein, diese Schicht zu übernehmen',
      trade: 'Schicht tauschen',
      trade_desc: 'Tauschen Sie direkt mit einem passenden Teammitglied',
      notify_manager: 'Manager benachrichtigen',
      notify_manager_desc: 'Lassen Sie den Manager eine Vertretung für Sie finden',
      note: 'Je nach den Regeln Ihres Unternehmens bleiben Sie eventuell für diese Schicht verantwortlich, bis ein anderes Teammitglied sie übernimmt und Ihr Manager zustimmt.',
      notify_manager_options: {
        title: 'Wie möchten Sie Ihren Manager benachrichtigen?',
        subtitle: 'Wählen Sie eine der folgenden Möglichkeiten',
        option1: 'Dem Manager eine private Nachricht senden',
        option1_desc: 'Klären Sie mit Ihrem Manager, wer Sie vertritt',
        option2: 'Diese Schicht ablehnen',
        option2_desc: 'Die Schicht wird als abgelehnt markiert',
      },
    },

    shifts_schedule_screen: {
      open_shift: 'Offen',
      publish_shifts_modal_title: 'Zeitplan veröffentlichen',
      select_shifts_to_publish: 'Schichten zum Veröffentlichen auswählen',
      publish_shifts_type: {
        headline: 'Wie möchten Sie Ihre Mitarbeiter benachrichtigen?',
        notify_only: 'Nur benachrichtigen',
        notify_only_desc:
          'Die Mitarbeiter werden per E-Mail und Push-Mitteilung benachrichtigt, die Schichten werden als bestätigt markiert',
        no_notification: 'Nicht benachrichtigen',
        no_notification_desc:
          'Die Mitarbeiter werden nicht benachrichtigt, die Schichten werden als bestätigt markiert',
        notify_and_require_confirmation: 'Benachrichtigen und Bestätigung verlangen',
        notify_and_require_confirmation_desc:
          'Die Mitarbeiter müssen ihre Schichten bestätigen, nachdem sie benachrichtigt wurden',
      },
      empty: {
        headline: 'Schichtplanung leicht gemacht',
        body: 'Füllen Sie Schichten mit wenigen Handgriffen.\nZeitpläne landen direkt auf den Handys der Mitarbeiter',
        add_new_shift: 'Schichten hinzufügen',
        add_new_shift_description: 'Schichten manuell eintragen',
        upload_photos: 'Fotos hochladen',
        upload_photos_description: 'Fotos Ihres Zeitplans hochladen',
        copy_shifts: 'Schichten kopieren',
        copy_shifts_description: 'Aus der Vorwoche in diese Woche',
        edit_schedule_description: 'Angaben zu {{scheduleName}} ändern',
      },
      filter_empty: {
        headline: 'Keine Schichten passen zu Ihrem Filter',
        body: 'Bitte passen Sie den Filter an und versuchen Sie es erneut',
      },
      filter: {
        default: 'Schichten',
        with_position: '{{shifts}} der Position {{position}}',
        with_states: '{{shifts}} ({{states}})',
        with_schedule: ' im Zeitplan {{scheduleName}}',
        with_time_range: ' von {{fromTime}} bis {{toTime}}',
      },
      tour_title: 'Der Zeitplan erklärt',
      export_schedule_title: 'Zeitplan exportieren',
      export_schedule_description: 'Als Tabelle, Bild oder Kalender',
      add_employees_to_schedule: {
        title: 'Mitarbeiter zum Zeitplan {{scheduleName}} hinzufügen',
        add_new: 'Neue Mitarbeiter hinzufügen',
        add_existing: 'Vorhandene Mitarbeiter hinzufügen',
      },
      swipe_left_end: {
        headline: {
          advanded_scheduling_available: 'Ältere Schichten über den Filter ansehen',
        },
        body: {
          advanded_scheduling_available:
            'Durch Wischen nach links sehen Sie nur Schichten der letzten 2 Wochen. Für ältere Zeitpläne tippen Sie oben rechts auf die Filter-Taste.',
        },
      },
      swipe_right_end: {
        headline: {
          advanded_scheduling_available: 'Künftige Schichten über den Filter ansehen',
        },
        body: {
          advanded_scheduling_available:
            'Durch Wischen nach rechts sehen Sie nur Schichten der nächsten 4 Monate. Für spätere Zeitpläne tippen Sie oben rechts auf die Filter-Taste.',
        },
      },
      publish_shift_desc: '{{count}} Entwurf veröffentlichen',
      publish_shift_desc_plural: '{{count}} Entwürfe veröffentlichen',
      copy_from_week: 'Aus der Woche',
      copy_select_week: 'Bitte wählen Sie die Woche aus, von der Sie kopieren möchten',
      copy_confirmation: 'Schichten aus der Woche {{fromWeek}} in die Woche {{toWeek}} kopieren?',
      copy_warning:
        '⚠️ Wenn Sie bereits Schichten für diese Woche hinzugefügt haben, kann das Kopieren zu doppelten Schichten führen.',
      tour_text: 'Wie man mit Norvik plant',
      missing_info_modal: {
        desc: 'Uns ist aufgefallen, dass die E-Mail-Adresse von {{employeeName}} fehlt. Möchten Sie jetzt einen Beitrittscode weitergeben?\nDamit ist die Anmeldung in der Norvik-App möglich, um Zeitpläne anzusehen und zu bestätigen.',
        desc_plural:
          'Uns ist aufgefallen, dass die E-Mail-Adressen von {{employeeName}} fehlen. Möchten Sie jetzt einen Beitrittscode weitergeben?\nDamit ist die Anmeldung in der Norvik-App möglich, um Zeitpläne anzusehen und zu bestätigen.',
      },
    },

    shifts_date_details_screen: {
      open_shift: 'Offene Schicht',
      unassigned: 'Nicht zugewiesen',
      employees: 'Mitarbeiter',
      total_hours: 'Stunden gesamt',
      empty: {
        headline: 'Noch keine Daten',
        body: 'Alle Schichten, Abwesenheiten und Nichtverfügbarkeiten am {{date}} erscheinen hier',
        body_with_schedule:
          'Alle Schichten, Abwesenheiten und Nichtverfügbarkeiten im Zeitplan {{scheduleName}} am {{date}} erscheinen hier',
        body_with_on_shift:
          'Alle Schichten am {{date}}, für die gerade jemand eingestempelt ist, erscheinen hier',
        body_with_on_break: 'Alle Schichten am {{date}}, die gerade in der Pause sind, erscheinen hier',
        body_with_late: 'Alle Schichten am {{date}}, die gerade verspätet sind, erscheinen hier',
        body_with_leave: 'Alle genehmigten Urlaubsanträge für den {{date}} erscheinen hier',
      },
    },

    shifts_week_details_screen: {
      empty: {
        headline: 'Noch keine Daten',
        body: {
          all: 'Alle Schichten dieser Woche erscheinen hier',
          open: 'Alle offenen Schichten dieser Woche erscheinen hier',
          awaiting_to_confirm: 'Alle unbestätigten Schichten dieser Woche erscheinen hier',
        },
      },
    },

    my_schedule_screen: {
      filter_empty: {
        headline: 'Keine Schichten passen zu Ihrem Filter',
        body: 'Bitte passen Sie den Filter an und versuchen Sie es erneut',
      },
      my_shifts: {
        empty: {
          headline: 'Noch keine Schichten',
          body: 'Wir halten Sie über Neuigkeiten in Ihrem Zeitplan auf dem Laufenden',
        },
        filter_message: {
          default: 'Schichten ({{states}})',
          with_from: ' ab {{fromTime}}',
          with_to: ' bis {{toTime}}',
        },
      },
    },

    employee_shifts_screen: {
      empty: {
        headline: 'Noch keine Daten',
        body: 'Alle Schichten, Abwesenheiten und Nichtverfügbarkeiten von {{employeeName}} im Zeitplan {{scheduleName}} erscheinen hier',
      },
      filter_message: 'Schichten ({{states}})',
    },

    open_shifts_screen: {
      title: 'Offene Schichten',
      request_to_claim_shift_success: 'Übernahme der Schicht angefragt',
      empty: {
        headline: 'Noch keine Daten',
        body: 'Alle offenen Schichten dieser Woche erscheinen hier',
      },
      claim_confirmation: 'Diese Schicht übernehmen?',
    },

    new_shift_screen: {
      new_shift: 'Neue Schicht',
      availability_note: {
        all_day: 'ganztägig',
        already_has_shifts_note: 'ist bereits eingeplant',
        from_to: 'von {{fromTime}} bis {{toTime}}',
        on_leave_note: 'ist {{leaveTime}} abwesend',
        unavailable_note: 'ist {{unavailableTime}} nicht verfügbar',
        preferred_note: 'arbeitet bevorzugt {{preferredTime}}',
        full_note: ' am ausgewählten Tag.',
      },
      require_claim_approval: 'Übernahme muss genehmigt werden',
      unpaid_break_desc: 'Für unbezahlte Pausen muss ausgestempelt werden',
      auto_deduct_unpaid_break_desc: 'Unbezahlte Pausen werden automatisch von den Stundenzetteln abgezogen',
      num_of_copies: 'Weitere Kopien erstellen',
      num_of_copies_error: 'Höchstens 10 Kopien sind möglich',
      recurring_note: '*Offene Schichten mit Kopien können nicht wiederholt werden',
      end_time_error: 'Die Schicht muss nach ihrem Beginn enden',
      until_close: 'Schluss',
      remove_assignee: 'Person entfernen',
      add_more_assignee: 'Weitere Mitarbeiter zuweisen',
      no_position: 'Keine Position',
      business_decline_desc:
        'BD = Business Decline. Das zeigt dem Mitarbeiter, dass die Schicht endet, sobald weniger los ist.',
      add_group_to_assignee: '„{{- groupName}}“ zu den Positionen von {{- assigneeName}} hinzufügen',
    },

    edit_shift_screen: {
      title: 'Schicht bearbeiten',
      recurrence_edit_note: 'Bereits eingestempelte Schichten der Serie werden nicht geändert.',
    },

    delete_shift: {
      delete_multiple_message: '{{count}} Schicht endgültig löschen?',
      delete_multiple_message_plural: '{{count}} Schichten endgültig löschen?',
    },

    shift_details_screen: {
      total_on_shift: 'Gesamtzeit im Dienst',
      publish_shift: 'Schicht veröffentlichen',
      reassign_shift: 'Neu zuweisen',
      edit_menu_item: 'Schicht bearbeiten',
      delete_menu_item: 'Schicht löschen',
      recurrence_delete_note: 'Bereits eingestempelte Schichten der Serie werden nicht gelöscht.',
      manager_notes: 'Notizen von Managern',
      status_description: {
        draft: 'Entwurf',
        opening: 'Offen. Wartet darauf, dass ein Mitarbeiter sie übernimmt',
        assigned: 'Wartet auf Bestätigung durch {{employeeName}}',
        confirmed: 'Bestätigt von {{employeeName}}',
        rejected: 'Abgelehnt von {{employeeName}}',
        on_shift: '{{employeeName}} ist im Dienst',
        on_break: '{{employeeName}} ist in der Pause',
        late: '{{employeeName}} ist {{distance}} zu spät',
        absent: '{{employeeName}} ist nicht zur Schicht erschienen',
        finished: 'Abgeschlossen von {{employeeName}}',
      },
      shift_offer_state: {
        pending: 'Wartet darauf, dass Teammitglieder das Schichtangebot annehmen',
        accepted: 'Wartet darauf, dass Manager das Schichtangebot genehmigen',
        refused: 'Das Schichtangebot wurde von Teammitgliedern abgelehnt',
        rejected: 'Das Schichtangebot wurde nicht genehmigt',
        approved: 'Angeboten von {{requesterName}}',
      },
      shift_swap_state: {
        pending: 'Wartet darauf, dass Teammitglieder den Schichttausch annehmen',
        accepted: 'Wartet darauf, dass Manager den Schichttausch genehmigen',
        refused: 'Der Schichttausch wurde von Teammitgliedern abgelehnt',
        rejected: 'Der Schichttausch wurde nicht genehmigt',
        approved: 'Getauscht mit {{requesterName}}',
      },
      require_claim_approval_note: 'Manager müssen die Übernahme genehmigen',
      punch_details: 'Stempelzeiten',
      from_kiosk: 'Aus der Kiosk-App',
      claim_details: {
        headline: 'Übernahmeanfragen',
        approve_shift_claim_request_success: 'Übernahmeanfrage genehmigt',
        reject_shift_claim_request_success: 'Übernahmeanfrage abgelehnt',
        cancel_shift_claim_request_success: 'Übernahmeanfrage storniert',
        approve_shift_claim_request_confirmation: 'Diese Übernahmeanfrage genehmigen?',
        reject_shift_claim_request_confirmation: 'Diese Übernahmeanfrage ablehnen?',
        cancel_shift_claim_request_confirmation: 'Diese Übernahmeanfrage stornieren?',
      },
      no_timesheet_submitted: {
        headline: 'Stundenzettel nicht eingereicht',
        description:
          'Die Gesamtdauer der Schicht liegt unter der Mindestdauer für einen Stundenzettel (15 Minuten).',
      },
      delete_confirmation: 'Diese Schicht endgültig löschen?',
      reject_confirmation: 'Diese Schicht ablehnen?',
      sync_success: 'Die Stempelzeiten wurden mit dem Norvik-Server synchronisiert',
      norvik_notices: 'Notizen von Norvik',
      unpaid_break_note: 'Denken Sie daran, für die unbezahlte Pause ({{duration}}) auszustempeln.',
      auto_deduct_unpaid_break_note:
        'Die unbezahlte Pause ({{duration}}) wird automatisch von den Stundenzetteln abgezogen.',
      no_auto_deduct_unpaid_break_note:
        'Die unbezahlte Pause ({{duration}}) wird nicht automatisch abgezogen, weil Sie dafür ausgestempelt haben.',
      attendance_warning: {
        retrying: 'Neuer Versuch …',
        sync_failed: 'Diese Stempelzeit konnte nicht mit dem Norvik-Server synchronisiert werden',
        sync_failed_plural: 'Einige Stempelzeiten konnten nicht mit dem Norvik-Server synchronisiert werden',
        offsite: '{{employeeName}} war {{distance}} vom Arbeitsort entfernt',
        clocked_in_early: '{{employeeName}} hat {{distance}} zu früh eingestempelt',
        clocked_in_late: '{{employeeName}} hat {{distance}} zu spät eingestempelt',
        clocked_out_early: '{{employeeName}} hat {{distance}} zu früh ausgestempelt',
        photo_being_uploaded: 'Das Foto ist aufgenommen und wird hochgeladen',
      },
    },

    client_details_screen: {
      title: 'Kundennotizen',
      notes: {
        button: 'Notiz hinzufügen',
        placeholder: '+ Notiz hinzufügen …',
        empty: {
          headline: 'Keine Notizen vorhanden',
          body: 'Zu diesem Kunden gibt es noch keine Notizen.\nTippen Sie auf die Taste unten, um eine hinzuzufügen.',
        },
      },
    },

    upload_schedule_photos: {
      title: 'Zeitplan hochladen',
      description:
        'Unser System liest die hochgeladenen Fotos aus und erstellt daraus automatisch Schichten für Sie.',
      select_photos: 'Fotos auswählen',
      add_more_photos: 'Weitere Fotos hinzufügen',
      effective_time_range: 'Gültigkeitszeitraum',
      effective_time_range_desc: 'Der Zeitraum, in dem die obigen Zeitpläne gelten.',
      upload_error: 'Die Fotos des Zeitplans konnten nicht hochgeladen werden. Bitte versuchen Sie es erneut',
      uploaded_count: '{{done}} von {{total}} hochgeladen',
      partial_upload_error: 'Einige Fotos konnten nicht hochgeladen werden. Bitte versuchen Sie es erneut',
    },

    schedule_photos_viewer: {
      delete_menu_item: 'Foto löschen',
      delete_confirmation: 'Dieses Foto des Zeitplans endgültig löschen?',
    },

    shift_schedule_export_screen: {
      title: 'Zeitplan exportieren',
      export: 'Exportieren',
      export_to_csv: {
        title: 'Als Tabelle exportieren',
        body: 'Nützlich für Berechnungen, z. B. die Summe der geplanten Stunden',
      },
      export_to_image: {
        title: 'Als Bild exportieren',
        body: 'Zum Teilen mit Ihren Mitarbeitern oder zum Aushängen',
        under_maintenance: `Der Export von Zeitplänen als Bild wird derzeit gewartet. Bitte drucken Sie Ihre Zeitpläne in unserer Web-App unter ${WebDashboard.host} aus.\n\nWir bitten um Entschuldigung!`,
      },
      sync_with_gg_calendar: {
        title: 'Mit Kalender-Apps synchronisieren',
        description: {
          my_shifts:
            'Mit dieser URL synchronisieren Sie Ihre Schichten mit dem Google Kalender oder dem iPhone-Kalender',
          schedules:
            'Mit dieser URL synchronisieren Sie Ihren gesamten Zeitplan mit dem Google Kalender oder dem iPhone-Kalender',
        },
        body: 'Organisieren Sie Ihre Zeitpläne und teilen Sie sie ganz einfach mit anderen',
        how_to_use: {
          subhead: 'Wie verwende ich diese URL?',
          step1: 'Kopieren Sie diese URL',
          google: {
            step2: 'Öffnen Sie Google Kalender im Browser',
            step3: 'Suchen Sie links „Weitere Kalender“ und klicken Sie auf „+“',
            step4: 'Wählen Sie „Per URL“',
            step5: 'Fügen Sie die eben kopierte URL ein',
            step6: 'Klicken Sie auf „Kalender hinzufügen“',
            step7:
              'Öffnen Sie https://calendar.google.com/calendar/syncselect und prüfen Sie, ob „Norvik Calendar“ angehakt ist',
          },
          ios: {
            step2: 'Öffnen Sie auf Ihrem iPhone Einstellungen > Kalender > Accounts > Account hinzufügen',
            step3: 'Tippen Sie auf „Andere“ (der letzte, kleinere Eintrag)',
            step4: 'Tippen Sie auf „Kalenderabo hinzufügen“ (der letzte Eintrag)',
            step5: 'Fügen Sie die eben kopierte URL ein',
          },
        },
      },
      message:
        'Holen Sie sich einen Kaffee, während wir den Zeitplan für Sie vorbereiten. In ein bis zwei Minuten finden Sie ihn in Ihrem E-Mail-Postfach.',
    },

    walkthrough: {
      create_group_color_button: {
        title: 'Farbe der Position',
        description:
          'Wenn es keine passende Position gibt, können Sie eine neue hinzufügen. Mit dieser Taste geben Sie ihr eine Farbe.',
      },
      scheduler: {
        welcome: {
          title: 'Norvik Scheduler 🗓️',
          description:
            'Wir helfen Ihnen, Ihren ersten Zeitplan in Norvik zu erstellen und zu teilen – und dabei wertvolle Zeit zu sparen.',
          button: 'Super, zeigen Sie es mir!',
        },
        blank_cell: {
          title: 'Neue Schicht hinzufügen',
          description:
            'Tippen Sie auf eine leere Zelle, um einem Mitarbeiter Schichten zuzuweisen oder offene Schichten für den gewählten Tag zu erstellen',
        },
        employee_cell: {
          title: 'Zeitpläne eines Mitarbeiters ansehen',
          description: 'Tippen Sie auf einen Mitarbeiter, um seine Zeitpläne zu sehen',
        },
        date_cell: {
          title: 'Zeitpläne eines Tages ansehen',
          description: 'Tippen Sie auf ein Datum, um die Zeitpläne dieses Tages zu sehen',
        },
        add_employee_cell: {
          title: 'Mitarbeiter hinzufügen',
          description: 'Mit dieser Taste fügen Sie neue oder vorhandene Mitarbeiter zu diesem Zeitplan hinzu',
        },
        switch_schedule: {
          title: 'Zeitplan wechseln',
          description: 'Mit dieser Taste wählen Sie einen anderen Zeitplan',
        },
      },
      scheduler_availability: {
        welcome: {
          title: 'Verfügbarkeit der Mitarbeiter',
          body: 'Hier sehen Sie alle genehmigten Urlaubsanträge 🛫, Nichtverfügbarkeiten ❌ und bevorzugten Arbeitszeiten ✅ Ihrer Mitarbeiter.\n\nDas erleichtert Ihnen die Schichtplanung für Ihr Team.',
          button: 'Ok, ansehen',
        },
        leave: {
          title: 'Abwesend 🛫',
          desc: '{{employeeName}} ist an diesem Tag abwesend',
        },
        preferred: {
          title: 'Arbeitet bevorzugt ✅',
          desc: '{{employeeName}} möchte an diesem Tag gern arbeiten',
        },
        unavailable: {
          title: 'Nicht verfügbar ❌',
          desc: '{{employeeName}} ist nach eigener Angabe an diesem Tag nicht verfügbar',
        },
      },
      blank_scheduler: {
        add_new_shift: {
          title: 'Schichten hinzufügen',
          description:
            'Fügen Sie Schichten manuell hinzu: Wählen Sie im Kalender Datum, Uhrzeit, Mitarbeiter, Position und Arbeitsplatz.',
        },
        copy_shifts: {
          title: 'Schichten kopieren',
          description:
            'Kopieren Sie Schichten aus der Vorwoche in diese Woche und passen Sie sie an. So ist Ihr Zeitplan schneller fertig.',
        },
      },
      checklists: {
        instruction: {
          title: 'Aufgabenlisten ✅',
          body: 'Neu bei uns: Mit Aufgabenlisten weisen Sie Ihren Mitarbeitern Aufgaben zu und verfolgen sie täglich.',
          button: 'Ok, ansehen',
        },
        task_lists: {
          title: 'Heutige Aufgabenlisten',
          description:
            'Hier erscheinen die Aufgabenlisten, die Sie Ihren Mitarbeitern beim Erstellen von Schichten zugewiesen haben.',
        },
      },
      message_board: {
        instruction: {
          title: 'Nachrichtentafeln 📨',
          body: 'Neu bei uns: Nachrichtentafeln für Ankündigungen und größere Diskussionen.\n\nSie wählen die Empfänger und legen fest, ob sie die Nachrichten bestätigen müssen.',
          button: 'Ok, ansehen',
        },
      },
    },

    offer_shift_screen: {
      title: 'Schicht anbieten',
      headline: 'Sie möchten diese Schicht anbieten',
      select_person: 'Wählen Sie aus, wem Sie diese Schicht anbieten möchten',
      note: 'Sie bleiben für Ihre Schicht verantwortlich, bis der Manager zustimmt',
      no_available_members:
        'Es gibt keine verfügbaren Teammitglieder, denen Sie diese Schicht anbieten können',
      send: '{{count}} Angebot senden',
      send_plural: '{{count}} Angebote senden',
      confirmation: 'Schichtangebot bestätigen',
      success_message: '{{count}} Angebot gesendet',
      success_message_plural: '{{count}} Angebote gesendet',
    },

    swap_shift_screen: {
      title: 'Schicht tauschen',
      headline: 'Sie möchten diese Schicht tauschen',
      select_target_shift: 'Wählen Sie Schichten aus, gegen die Sie tauschen möchten',
      note: 'Sie bleiben für Ihre Schicht verantwortlich, bis der Manager zustimmt',
      no_available_shifts: 'Es gibt keine verfügbaren Schichten zum Tauschen',
      send: '{{count}} Tauschangebot senden',
      send_plural: '{{count}} Tauschangebote senden',
      success_message: '{{count}} Tauschangebot gesendet',
      success_message_plural: '{{count}} Tauschangebote gesendet',
      confirmation: 'Schichttausch bestätigen',
    },

    shift_requests_screen: {
      title: 'Schichtanfragen',
      empty: {
        headline: 'Keine Anfragen warten auf Ihre Genehmigung',
        body: 'Ausstehende Tauschanfragen und Schichtangebote erscheinen hier',
      },
    },

    my_shift_requests_screen: {
      title: 'Meine Schichtanfragen',
      empty: {
        headline: 'Sie haben keine Schichtanfragen',
        body: 'Ihre Tauschanfragen und Schichtangebote erscheinen hier',
      },
    },

    shift_offer_details_screen: {
      title: 'Schichtangebot',
      headline: '{{employeeName}} möchte diese Schicht anbieten',
      receivers_desc: 'Den folgenden Mitarbeitern',
      not_accepted_yet: 'Noch nicht angenommen',
      approve_shift_offer_request_success: 'Schichtangebot genehmigt',
      accept_shift_offer_request_success: 'Schichtangebot angenommen',
      delete_menu_item: 'Schichtangebot löschen',
      cancel_menu_item: 'Schichtangebot stornieren',
      approve_shift_offer_request_confirmation: 'Dieses Schichtangebot genehmigen?',
      accept_shift_offer_request_confirmation: 'Dieses Schichtangebot annehmen?',
      delete_confirmation: 'Dieses Schichtangebot löschen?',
      cancel_confirmation: 'Dieses Schichtangebot stornieren?',
    },

    shift_swap_details_screen: {
      title: 'Tauschanfrage',
      headline: '{{employeeName}} möchte diese Schicht tauschen',
      receivers_desc: 'Gegen die folgenden Schichten',
      approve_shift_swap_request_success: 'Tauschangebot genehmigt',
      accept_shift_swap_request_success: 'Tauschangebot angenommen',
      delete_menu_item: 'Tauschangebot löschen',
      cancel_menu_item: 'Tauschangebot stornieren',
      approve_shift_swap_request_confirmation: 'Dieses Tauschangebot genehmigen?',
      accept_shift_swap_request_confirmation: 'Dieses Tauschangebot annehmen?',
      status_description: {
        pending: 'Wartet darauf, dass {{accepterName}} diesen Tausch annimmt',
        accepted: '{{accepterName}} hat diesen Tausch angenommen',
        refused: '{{refuserName}} hat diesen Tausch abgelehnt',
        approved: '{{approverName}} hat diesen Tausch genehmigt',
        rejected: '{{rejecterName}} hat diesen Tausch abgelehnt',
      },
      delete_confirmation: 'Dieses Tauschangebot löschen?',
      cancel_confirmation: 'Dieses Tauschangebot stornieren?',
    },

    timeclock: {
      camera: 'Kamera',
      location: 'Standort',
      wifi: 'Wifi',
      comment_placeholder: '+ Notiz hier eingeben …',
      clocked_in_elsewhere:
        'Bitte stempeln Sie aus Ihrer aktuellen Schicht aus, bevor Sie eine andere beginnen',
      next_shift_is_open: 'Diese Schicht ist vorbei. Bitte stempeln Sie in Ihre nächste ein',
      slide_to_clock_in: 'Zum Einstempeln wischen',
      slide_to_clock_out: 'Zum Ausstempeln wischen',
      slide_to_finish: 'Zum Abschließen wischen',
      clocking_in: 'EINSTEMPELN …',
      clocking_out: 'AUSSTEMPELN …',
      finishing: 'ABSCHLIESSEN …',
      unscheduled_shift: 'Ungeplante Schicht',
      kept_on_phone:
        'Der Server hat noch nicht geantwortet. Ihre Stempelzeit ist auf diesem Telefon gespeichert und wird automatisch gesendet.',
      punch_refused: 'Ihre Stempelzeit wurde nicht angenommen: {{punch}}.',
      photo_refused: 'Das Foto wurde nicht angenommen. Ihre Stempelzeit wird ohne Foto gesendet: {{punch}}.',
      sent_without_photo:
        'Das Foto konnte nicht aufgenommen werden. Ihre Stempelzeit wird ohne Foto gesendet.',
      via_camera: {
        loading_camera: 'Kamera wird geladen',
        enable_camera_access: 'Kamerazugriff erlauben',
        camera_not_available: 'Kamera nicht verfügbar\nBitte versuchen Sie es erneut',
      },
      via_location: {
        getting_current_location: 'Aktueller Standort wird ermittelt',
        enable_location_access: 'Standortzugriff erlauben',
        location_not_available: 'Aktueller Standort nicht verfügbar\nBitte versuchen Sie es erneut',
        in_radius_check_in:
          'Zum Ein- und Ausstempeln dürfen Sie höchstens {{radius}} m von diesem Ort entfernt sein',
        offsite_warning: 'Sie sind {{distance}} von Ihrem Arbeitsort entfernt',
        offsite_block:
          'Sie sind mehr als {{radius}} von Ihrem Arbeitsort entfernt ({{distance}}) und können daher weder ein- noch ausstempeln.',
      },
      via_wifi: {
        instruction:
          'Erlauben Sie den Standortzugriff, schalten Sie WLAN ein und verbinden Sie sich mit dem folgenden Netzwerk, um fortzufahren',
        getting_current_wifi: 'Netzwerkinformationen werden abgerufen',
        connect_to_wifi:
          'Schalten Sie WLAN ein und verbinden Sie sich mit dem folgenden Netzwerk, um fortzufahren:',
        current_wifi: 'Ihr aktuelles WLAN-Netzwerk',
        current_wifi_not_match: 'Ihr aktuelles WLAN-Netzwerk stimmt nicht überein',
        wifi_not_available: 'Aktuelles Netzwerk nicht verfügbar\nBitte versuchen Sie es erneut',
      },
    },

    finish_shift_screen: {
      title: 'Schichtübersicht',
      warning: {
        too_short:
          'Die Gesamtdauer der Schicht liegt unter der Mindestdauer für einen Stundenzettel (15 Minuten). Wenn Sie „Abschließen“ wählen, endet die Schicht, aber möglicherweise wird kein Stundenzettel eingereicht.',
        unfinished_tasks: 'Sie haben noch offene Aufgaben. Möchten Sie diese Schicht trotzdem beenden?',
      },
      error_message: 'Bitte stempeln Sie erneut aus, bevor Sie diese Schicht abschließen',
    },

    new_time_card_screen: {
      have_assigned_shift_warning:
        'Ihnen ist gerade eine Schicht zugewiesen. Bitte schließen Sie sie ab, bevor Sie eine neue beginnen.',
    },

    today_shift_item: {
      break_ends: 'Pause endet',
      break_ends_body: 'Ihre Pause endet in 1 Minute',
      no_shift: 'Ruhen Sie sich aus! Für heute ist keine Schicht geplant.',
      clocked_in_at: 'Sie haben um {{time}} eingestempelt!{{- timezone}}',
      clocked_out_at: 'Sie haben um {{time}} ausgestempelt!{{- timezone}}',
      next_on: 'Ihre nächste Schicht: {{date}}',
      late: 'Sie sind {{distance}} zu spät für Ihre Schicht!',
    },

    timesheet_form_screen: {
      edit_timesheet: 'Stundenzettel',
      new_timesheet: 'Stundenzettel',
      in: 'Kommen',
      out: 'Gehen',
    },

    timesheets_screen: {
      title: 'Stundenzettel',
      round_success_message: 'Stundenzettel gerundet',
      approve_all: 'Alle ausstehenden genehmigen',
      approve_all_confirmation: '{{count}} ausstehenden Stundenzettel oben genehmigen?',
      approve_all_confirmation_plural: '{{count}} ausstehende Stundenzettel oben genehmigen?',
      new_timesheet: 'Neuer Stundenzettel',
      new_timesheet_desc: 'Arbeitsstunden manuell eingeben',
      export: 'Stundenzettel exportieren',
      export_desc: 'Als Tabelle exportieren',
      empty: {
        headline: 'Keine Stundenzettel vorhanden',
        body: 'Ausstehende Stundenzettel erscheinen hier, sobald Mitarbeiter ihre Schichten abgeschlossen haben',
        button: 'Stundenzettel hinzufügen',
        button_description: '',
      },
      item: {
        from_leave: 'Aus Abwesenheit',
        from_shift_work: 'Aus Schichtarbeit',
        manual: 'Manuell',
      },
      approve_confirmation: 'Diesen Stundenzettel genehmigen?',
      reject_confirmation: 'Diesen Stundenzettel ablehnen?',
      round_confirmation: 'Diesen Stundenzettel runden?',
      filter_message: {
        default: 'Stundenzettel ({{states}})',
        with_sources: ' {{sources}} erfasst',
        with_from: ' ab {{fromTime}}',
        with_to: ' bis {{toTime}}',
        with_employee_name: ' für {{employeeName}}',
        with_schedule_names: ' im Zeitplan {{scheduleNames}}',
      },
    },

    new_timesheet_screen: {
      total_hours_conclusion: 'Sie reichen ein',
      add_unpaid_break: 'Unbezahlte Pause hinzufügen',
      break_duration_error: 'Die Pausendauer muss größer als 0 sein',
      multi_days_note: '{{fromDate}},\u00a0{{fromTime}} - {{toDate}},\u00a0{{toTime}}',
      save_as_draft_message: 'Möchten Sie diesen Stundenzettel als Entwurf speichern?',
    },

    resubmit_timesheet_screen: {
      title: 'Neu einreichen',
    },

    my_timesheets_screen: {
      filter_empty: {
        headline: 'Keine Stundenzettel passen zu Ihrem Filter',
        body: 'Bitte passen Sie den Filter an und versuchen Sie es erneut',
      },
      empty: {
        headline: 'Arbeitsstunden',
        body: 'Ihre geleisteten Stunden erscheinen hier und warten auf die Bestätigung Ihres Managers',
        button: 'Stundenzettel einreichen',
        button_description: 'Tippen Sie unten, um einen manuell einzureichen',
      },
      filter_message: {
        default: 'Stundenzettel ({{states}})',
        with_from: 'Stundenzettel ({{states}}) ab {{fromTime}}',
        with_from_to: 'Stundenzettel ({{states}}): {{fromTime}} bis {{toTime}}',
      },
    },

    timesheet_details_screen: {
      title: 'Stundenzettel',
      timesheet_from_shift: 'Dieser Stundenzettel wurde aus dieser Schicht erfasst',
      timesheet_from_unscheduled_shift: 'Dieser Stundenzettel wurde aus dieser Schicht erfasst (UNGEPLANT)',
      timesheet_from_leave: 'Dieser Stundenzettel wurde aus dieser Abwesenheit erfasst',
      edit_menu_item: 'Stundenzettel bearbeiten',
      delete_menu_item: 'Stundenzettel löschen',
      reject_menu_item: 'Stundenzettel ablehnen',
      round_menu_item: 'Stundenzettel runden',
      withdraw_menu_item: 'Stundenzettel zurückziehen',
      delete_confirmation: 'Diesen Stundenzettel endgültig löschen?',
    },

    timesheets_export_screen: {
      title: 'Exportieren',
      export: 'Exportieren',
      no_schedule_selected_note:
        'Alle genehmigten Stundenzettel aktiver Mitarbeiter aus allen Zeitplänen werden exportiert.',
      message:
        'Holen Sie sich einen Kaffee, während wir den Stundenzettel für Sie vorbereiten. In ein bis zwei Minuten finden Sie ihn in Ihrem E-Mail-Postfach.',
      schedule_selected_note:
        'Alle genehmigten Stundenzettel aktiver Mitarbeiter aus dem Zeitplan {{scheduleName}} werden exportiert.',
    },

    leaves_screen: {
      title: 'Abwesenheiten',
      approve_all: 'Alle ausstehenden genehmigen',
      approve_all_confirmation: '{{count}} ausstehenden Urlaubsantrag oben genehmigen?',
      approve_all_confirmation_plural: '{{count}} ausstehende Urlaubsanträge oben genehmigen?',
      leave_category: 'Abwesenheitsart',
      notify_manager: 'Manager informieren',
      paid: 'Bezahlte Abwesenheit',
      unpaid: 'Unbezahlte Abwesenheit',
      empty: {
        headline: 'Keine Anträge warten auf Ihre Genehmigung',
        information: 'Tippen Sie unten, um einen Antrag für Ihre Mitarbeiter zu erstellen',
        button: 'Urlaubsantrag erstellen',
      },
      approve_confirmation: 'Diesen Urlaubsantrag genehmigen?',
      reject_confirmation: 'Diesen Urlaubsantrag ablehnen?',
      cancel_confirmation: 'Diesen Urlaubsantrag stornieren?',
      cancel_warning: 'Alle aus diesem Urlaubsantrag erzeugten Stundenzettel werden entfernt',
      filter_message: {
        default: 'Urlaubsanträge ({{states}})',
        with_from: ' ab {{fromTime}}',
        with_to: ' bis {{toTime}}',
        with_employee_name: ' von {{employeeName}}',
        with_schedule_names: ' für {{scheduleNames}}',
      },
    },

    myleaves_screen: {
      empty: {
        headline: 'Sie haben hier keine Urlaubsanträge',
        body: 'Tippen Sie unten, um eine Abwesenheit zu beantragen',
        button: 'Neuen Antrag einreichen',
      },
      filter_empty: {
        headline: 'Keine Urlaubsanträge passen zu Ihrem Filter',
        body: 'Bitte passen Sie den Filter an und versuchen Sie es erneut',
      },
      filter_message: {
        default: 'Urlaubsanträge ({{states}})',
        with_from: 'Urlaubsanträge ({{states}}) ab {{fromTime}}',
        with_from_to: 'Urlaubsanträge ({{states}}): {{fromTime}} bis {{toTime}}',
      },
    },

    new_leave_screen: {
      title: 'Neuer Antrag',
      leave_hours: 'Abwesenheitsstunden',
      day_leave_hours: 'Abwesenheitsstunden pro Tag',
      paid_leave_hours: 'Bezahlte Stunden pro Tag',
      leave_hours_conclusion: 'Sie beantragen',
      leave_hours_note: 'Für arbeitsfreie Tage geben Sie bitte 0 Stunden ein',
      save_as_draft_message: 'Diesen Urlaubsantrag als Entwurf speichern?',
    },

    edit_leave_screen: {
      title: 'Antrag bearbeiten',
      warning:
        'Wenn Sie den Zeitraum oder die Abwesenheitsart ändern, können sich auch die zugehörigen Stundenzettel ändern.',
    },

    resubmit_leave_screen: {
      title: 'Neu einreichen',
    },

    leave_details_screen: {
      title: 'Urlaubsantrag',
      edit_menu_item: 'Urlaubsantrag bearbeiten',
      delete_menu_item: 'Urlaubsantrag löschen',
      cancel_menu_item: 'Urlaubsantrag stornieren',
      withdraw_menu_item: 'Urlaubsantrag zurückziehen',
      reject_menu_item: 'Urlaubsantrag ablehnen',
      delete_confirmation: 'Diesen Urlaubsantrag endgültig löschen?',
    },

    my_availability_screen: {
      title: 'Meine Verfügbarkeit',
      empty: 'Keine Verfügbarkeit angegeben',
      employee_title: 'Verfügbarkeit von {{employeeName}}',
      delete_confirmation: 'Diese Verfügbarkeit endgültig löschen?',
      preference: 'Verfügbarkeit',
      preference_plural: 'Verfügbarkeiten',
      availability_disabled_note:
        'Verfügbarkeiten sind in Ihrem Arbeitsbereich deaktiviert. Nur Inhaber und Manager können welche hinzufügen',
    },

    add_availability_screen: {
      title: 'Neue Verfügbarkeit',
      preferred_working_time: 'Bevorzugt arbeiten',
      recurring_note: '*Nur eintägige Verfügbarkeiten können wiederholt werden.',
      note: 'Wenn Sie wegen Urlaub, Krankheit usw. nicht verfügbar sind, reichen Sie bitte stattdessen einen Urlaubsantrag ein',
      unavailable: 'Nicht verfügbar',
    },

    edit_availability_screen: {
      title: 'Verfügbarkeit',
    },

    availability_details_screen: {
      edit_menu_item: 'Verfügbarkeit bearbeiten',
      delete_menu_item: 'Verfügbarkeit löschen',
    },

    messages_screen: {
      new_message: 'Nachricht senden …',
      leave_channel: 'Diesen Kanal verlassen',
      manage_channel: 'Kanaldetails ansehen',
      manage_channel_description: '',
      everyone_channel_empty_title: 'Öffentlicher Chat-Kanal für alle Mitarbeiter',
      announcements_channel_empty_title: 'Ankündigungen der Leitung',
      everyone_channel_empty_subtitle: 'Jedes Teammitglied wird über neue Nachrichten benachrichtigt',
      empty_read_receipts: 'Alle Teammitglieder, die diese Nachricht gelesen haben, erscheinen hier',
      delete_message: 'Nachricht löschen',
      delete_message_note:
        'Hinweis: Der Inhaber des Arbeitsbereichs kann diese Nachricht möglicherweise auch nach dem Löschen sehen.',
      edit_history: 'Bearbeitungsverlauf',
      archive_channel: 'Diesen Kanal archivieren',
      unarchive_channel: 'Diesen Kanal wiederherstellen',
      leave_confirmation: 'Diesen Kanal verlassen?',
      view_employee_schedules: 'Zeitpläne von {{employeeName}} ansehen',
      delete_confirmation: 'Diese Nachricht endgültig löschen?',
      attachment_too_large: 'Der Anhang ist größer als 50 MB',
      attachment_too_small: 'Die Datei ist zu klein',
      archive_confirmation: 'Diesen Kanal archivieren?',
      unarchive_confirmation: 'Diesen Kanal wiederherstellen?',
    },

    direct_messages_screen: {
      start_chat: 'Privaten Chat beginnen',
      empty_state_head: 'Keine Unterhaltung gefunden',
      empty_state_desc: '',
    },

    inbox_screen: {
      sent_attachment: 'Hat einen Anhang gesendet',
      message_boards: {
        instruction:
          'Nutzen Sie Nachrichtentafeln für Ankündigungen und größere Diskussionen und Chats für Gruppen-, Einzel- und Supportgespräche.',
        empty: {
          button: 'Tafel erstellen',
          employee: {
            headline: 'Sie sind noch keiner Nachrichtentafel zugewiesen',
            body: 'Bitte wenden Sie sich für weitere Informationen an Ihren Manager',
          },
          manager: {
            headline: 'Sie haben noch keine Nachrichtentafeln',
            body: 'Erstellen Sie eine Nachrichtentafel und senden Sie Ihren Mitarbeitern jetzt Nachrichten',
          },
        },
        filter_empty: {
          headline: 'Keine Nachrichtentafeln passen zu Ihrem Filter',
          body: 'Bitte passen Sie den Filter an und versuchen Sie es erneut',
        },
      },
    },

    notifications_screen: {
      empty: {
        title: 'Keine Mitteilungen',
        body: 'Machen Sie eine Pause. Wir melden uns, sobald es etwas Neues gibt.',
      },
    },

    new_message_channel_screen: {
      title: 'Neuer Chat-Kanal',
      name_placeholder: 'Kanalname',
      make_private: 'Privat machen',
      make_private_desc: 'Einen privaten Kanal kann man nur auf Einladung sehen und betreten.',
      channel_members_desc: 'Wen möchten Sie zu diesem Kanal hinzufügen?',
    },

    message_channel_details_screen: {
      members_kept: 'Diese Personen lassen sich hier nicht entfernen und bleiben im Kanal: {{names}}',
      title: 'Kanaldetails',
      notification_desc: 'Bleiben Sie mit Push-Mitteilungen zu jeder neuen Nachricht auf dem Laufenden',
    },

    edit_message_channel_screen: {
      title: 'Kanal bearbeiten',
    },

    invite_to_channel_screen: {
      title: 'Einladen',
    },

    select_channel_screen: {
      title: 'Neuer Chat',
      browse_channels: 'Kanäle durchsuchen',
      new_channel: 'Neuen Chat-Kanal erstellen',
      search: 'Teammitglieder suchen',
    },

    new_message_board_screen: {
      title: 'Neue Tafel',
      includes_future_hires: 'Auch für künftige Mitarbeiter',
      includes_future_hires_desc: 'Teilt diese Tafel automatisch mit neuen Mitarbeitern',
      members_desc: 'Wer soll Zugriff auf diese Tafel haben?',
      all: 'Alle Teammitglieder',
      specific: 'Bestimmte Mitarbeiter',
      only_me: 'Nur ich',
    },

    message_board_roles: {
      admin: 'ADMIN',
      write: 'SCHREIBEN',
      read: 'LESEN',
    },

    message_board_screen: {
      empty: {
        headline: 'Auf dieser Tafel gibt es noch keine Nachrichten',
        body: {
          manager: 'Senden Sie Ihrem Team jetzt die erste Nachricht',
          employee: 'Bitte wenden Sie sich für weitere Informationen an Ihren Manager',
        },
        button: 'Nachricht erstellen',
      },
      filter_empty: {
        headline: 'Keine Nachrichten passen zu Ihrem Filter',
        body: 'Bitte passen Sie den Filter an und versuchen Sie es erneut',
      },
      menu: {
        create_message: 'Neue Nachricht erstellen',
        edit: 'Tafel bearbeiten',
        delete: {
          text: 'Nachrichtentafel löschen',
          confirmation: 'Diese Nachrichtentafel endgültig löschen?',
        },
      },
    },

    message_board_post_screen: {
      acknowledge_note: '⚠️ Bitte bestätigen Sie diese Nachricht',
      acknowledge_message: 'Nachricht bestätigen',
      comment_placeholder: '+ Kommentar hinzufügen',
      no_title: 'Kein Titel',
      by: 'Von',
      category_by: '{{category}} von',
      unread: 'Ungelesen',
      menu: {
        edit: 'Nachricht bearbeiten',
        delete: {
          text: 'Nachricht löschen',
          confirmation: 'Diese Nachricht endgültig löschen?',
        },
      },
      not_acknowledged_yet: 'Noch nicht bestätigt',
      acknowledged: 'Sie haben diese Nachricht am {{date}} um {{time}} bestätigt',
      acknowledgement_required: '⚠️ Bestätigung erforderlich',
      mark_as_unacknowledged_confirmation: 'Diese Nachricht als nicht bestätigt markieren?',
      acknowledged_info: 'Bestätigt am {{date}} um {{time}}',
    },

    new_message_board_post_screen: {
      title: 'Neue Nachricht',
      category: 'Kategorie (optional)',
      title_placeholder: 'Titel der Nachricht',
      content_placeholder: 'Inhalt der Nachricht …',
      notify_desc: 'Wer wird bei Veröffentlichung benachrichtigt?',
      all: 'Alle Mitglieder dieser Tafel',
      specific: 'Nur ausgewählte Mitarbeiter',
      none: 'Niemand',
      acknowledgement_required: 'Bestätigung erforderlich',
      acknowledgement_required_desc: 'Die ausgewählten Empfänger müssen diese Nachricht bestätigen',
    },

    edit_message_board_post_screen: {
      title: 'Nachricht ändern',
    },

    new_todo_screen: {
      priority_medium: 'Mittel',
      priority_high: 'Hoch',
    },
    document_preview_screen: {
      cannot_show:
        'Diese Datei lässt sich hier nicht anzeigen. Öffnen Sie sie zum Lesen in einer anderen App.',
      load_failed: 'Die Datei konnte nicht geladen werden.',
      open_file: 'Datei öffnen',
      acknowledge_button: 'Dokument bestätigen',
      acknowledged: 'Sie haben dieses Dokument am {{date}} um {{time}} bestätigt',
      mark_as_unacknowledged_confirmation: 'Dieses Dokument als nicht bestätigt markieren?',
    },

    today_tasks_screen: {
      title: 'Heutige Aufgaben',
      shift_tasks: 'Aufgaben der Schicht',
      empty: {
        headline: 'Alles erledigt',
        body: 'Wir halten Sie über Neuigkeiten auf dem Laufenden',
      },
      note: 'Die Aufgabenlisten zu Ihren Schichten finden Sie hier.',
      done_desc: 'Diese Aufgabe wurde als erledigt markiert.',
      date_tasks: 'Aufgabenlisten am {{date}}',
      filter_empty: {
        headline: '',
        body: '',
      },
      done_info: '{{employeeName}} hat diese Aufgabe am {{date}} um {{time}} als erledigt markiert.',
    },

    task_lists_screen: {
      title: 'Aufgabenlisten',
      empty: {
        headline: 'Alles erledigt',
        body: 'Beim Erstellen von Schichten können Sie Ihren Mitarbeitern Aufgaben zuweisen, und zwar in unserer Web-App unter',
      },
      filter_empty: {
        headline: '',
        body: '',
      },
    },

    home_screen: {
      others_channels: 'Sonstiges',
      others_channels_desc: 'Kanäle durchsuchen oder neu erstellen',
      sample_data:
        'Damit Sie diese App schnell kennenlernen und optimal nutzen können, haben wir Beispieldaten hinzugefügt. Sie können sie jederzeit unter Menü > Mein Unternehmen löschen.',
      update_availability: 'Meine Verfügbarkeit',
      update_availability_desc:
        'Teilen Sie Ihrem Manager mit, wann Sie nicht verfügbar sind und wann Sie am liebsten arbeiten',
      my_team: 'Mein Team',
      my_team_desc_manager:
        'Fügen Sie ein Mitglied hinzu, um mit der Schichtplanung und dem Chat zu beginnen',
      my_team_desc_employee: 'Suchen Sie Kollegen und sehen Sie ihre Kontaktdaten',
      get_started_steps: {
        steps: {
          workspace_details: 'Unternehmen einrichten',
          workspace_details_desc: 'Positionen, Anschrift und übliche Schichtzeit hinzufügen',
          add_your_team: 'Team hinzufügen',
          add_your_team_desc:
            'Ein Teammitglied hinzufügen, um mit der Schichtplanung und dem Chat zu beginnen',
          build_your_first_schedule: 'Erste Schicht zuweisen',
          build_your_first_schedule_desc:
            'Ihre erste Schicht erstellen und für Ihre Mitarbeiter veröffentlichen',
        },
        instruction: {
          add_your_team: {
            heading: 'Großartig!',
            content: 'Holen wir jetzt Ihr Team dazu, damit Sie es einplanen können',
          },
          build_your_first_schedule: {
            heading: 'Juhu!',
            content: 'Erstellen wir ein paar Schichten und senden wir Ihrem Team den ersten Zeitplan',
          },
          finish: {
            heading: 'Glückwunsch, alles ist bereit!',
            content:
              'Wir haben auch Anleitungen und Videos für Sie vorbereitet, in denen Sie die App kennenlernen. Möchten Sie einen Blick darauf werfen?',
            ok_show_me: 'Ok, ansehen',
          },
          workspace_details: {
            heading: 'Hallo, ich bin Maya von Norvik!',
            content:
              'Ich helfe Ihnen bei der Einrichtung, damit Sie Ihr Team besser planen können.\nTippen Sie unten, um zu beginnen 👇',
          },
          try_web_app: 'Alle Funktionen finden Sie in der Desktopversion\nunter {{- webAppUrl}}',
          web_intro: 'Einführung in Norvik Web',
        },
      },
      employee_get_started_steps: {
        steps: {
          update_profile: 'Profil vervollständigen',
          update_profile_desc: 'Profilbild hinzufügen und übrige Angaben prüfen',
          update_availability: 'Verfügbarkeit angeben',
          update_availability_desc:
            'Geben Sie an, wann Sie nicht verfügbar sind und wann Sie am liebsten arbeiten, damit Ihre Manager besser planen können',
          clock_in: 'Für die erste Schicht einstempeln',
          clock_in_desc: 'Erfassen Sie Ihre Arbeitsstunden ganz einfach mit Norvik',
        },
        instruction: {
          update_availability: {
            heading: 'Großartig!',
            content: 'Geben wir jetzt Ihre Verfügbarkeit an, damit Ihr Manager Ihre Schichten planen kann.',
          },
          clock_in: {
            heading: 'Juhu!',
            content: 'Stempeln wir jetzt für Ihre erste Schicht ein',
          },
          update_profile: {
            heading: 'Hallo, ich bin Maya von Norvik!',
            content:
              'Ich helfe Ihnen bei der Einrichtung, damit die Zusammenarbeit besser klappt.\nTippen Sie unten, um zu beginnen 👇',
          },
        },
        clock_in_messages: {
          pending_shift: {
            title: 'Bestätigung erforderlich',
            message: 'Bitte bestätigen Sie die Ihnen zugewiesene Schicht, bevor Sie einstempeln',
          },
          no_scheduled_shift: {
            title: 'Keine geplante Schicht',
            short_message: 'Für heute sind keine Schichten für Sie geplant.',
            message:
              'Für heute sind keine Schichten für Sie geplant. Sie können aber unten eine ungeplante Schicht beginnen',
          },
        },
      },
      shifts_and_requests: {
        sent_leave_request: {
          title: 'Urlaubsantrag',
          content: 'Wartet auf Genehmigung durch {{approverName}}',
        },
        today_snapshot: 'Heute im Überblick',
        this_week_snapshot: 'Diese Woche im Überblick',
        this_week: 'Diese Woche',
        this_week_empty: 'Diese Woche sind keine Schichten für Sie geplant.',
        requests_for_you: 'Anfragen an Sie',
        requests_you_sent: 'Ihre gesendeten Anfragen',
        show_more: 'Mehr anzeigen …',
        pending_sync_shifts: {
          title: 'Nicht synchronisiert',
          desc: 'Die Stempelzeiten dieser Schichten konnten nicht mit dem Norvik-Server synchronisiert werden. Tippen Sie auf eine Schicht, um es erneut zu versuchen.',
        },
        received_leave_request: {
          title: '{{employeeName}} hat Ihnen einen Urlaubsantrag gesendet',
        },
      },
      snapshot: {
        currently_clocked_in: 'Gerade eingestempelt',
        currently_on_break: 'Gerade in der Pause',
        currently_late: 'Gerade verspätet',
        time_offs: 'Abwesenheiten',
        total_scheduled_shifts: 'Geplante Schichten gesamt',
        unfilled_open_shifts: 'Unbesetzte Schichten',
        unfinished_shifts: 'Nicht beendete Schichten',
        pending_timesheets: 'Ausstehende Stundenzettel',
        awaiting_to_confirm: 'Wartet auf Bestätigung',
      },
    },

    shifts_home_screen: {
      timesheets: 'Stundenzettel',
      my_timesheets: 'Meine Stundenzettel',
      leaves: 'Abwesenheiten',
      my_leaves: 'Meine Abwesenheiten',
      my_availability: 'Meine Verfügbarkeit',
      shift_requests: 'Schichtanfragen',
      my_shift_requests: 'Meine Schichtanfragen',
    },

    workspace_screen: {
      manage_company: 'Mein Unternehmen',
      my_dashboard: 'Mein Dashboard',
      people: 'Mein Team',
      about: 'Über die App',
      product_guidelines: 'Produktanleitung',
      delete_sample_data: 'Beispieldaten löschen',
      delete_sample_data_confirmation: 'Alle Beispieldaten löschen?',
      rate_us: 'Gefällt Ihnen Norvik? Bewerten Sie uns!',
    },

    company_dashboard_screen: {
      title: 'Dashboard',
      worked_hours: {
        title: 'Geleistete Stunden',
      },
      note: 'Hinweis: Diese Stunden werden aus Ihren erstellten Stundenzetteln berechnet. Sie können sie unter „Meine Stundenzettel“ prüfen',
      my_dashboard_title: 'Mein Dashboard',
      overview_title: 'Übersicht',
      overview: {
        most_reliable_title: 'Am zuverlässigsten',
        most_leave_days_title: 'Meiste Abwesenheitstage',
        most_late_title: 'Meiste Verspätungen',
        most_absent_title: 'Meiste Fehlzeiten',
        this_month_data: 'Zusammenfassung dieses Monats',
      },
      filter_message: {
        default: '',
        with_from: 'Ab {{fromTime}}',
        with_to: ' bis {{toTime}}',
        with_schedule_name: ' für {{scheduleName}}',
      },
    },

    home_menu: {
      new_leave_request: {
        title: 'Neuer Urlaubsantrag',
      },
      start_unscheduled_shift: {
        title: 'Ungeplante Schicht',
      },
    },

    app_tour: {
      scheduling: {
        title: 'Zeitpläne in Minuten erstellen',
        description:
          'Planen Sie Ihre Mitarbeiter nach Verfügbarkeit, Fähigkeiten, Aufgaben und Orten und senden Sie ihnen die Zeitpläne direkt zu.',
      },
      attendance_tracking: {
        title: 'Einfach ein- und ausstempeln',
        description: 'Mitarbeiter sehen ihre Schichten und stempeln direkt auf ihrem Handy ein und aus.',
      },
      timesheets: {
        title: 'Arbeitsstunden erfassen',
        description:
          'Norvik erfasst automatisch und sicher die Stundenzettel der Mitarbeiter. Überprüfen, bearbeiten und genehmigen Sie Stundenzettel für eine genaue Gehaltsabrechnung.',
      },
    },

    book_a_demo: {
      title: 'Einführung buchen',
      description: 'Buchen Sie eine KOSTENLOSE Einführung und lernen Sie Norvik kennen.',
      button: 'Jetzt buchen',
    },

    product_tour_screen: {
      title: 'Wie Norvik funktioniert',
      finish: 'Fertig',
    },

    welcome_screen: {
      slide1: {
        title: 'Schneller planen',
        content:
          'Schluss mit Papierplänen\nund Tabellen von Hand.###Erstellen Sie Zeitpläne auf dem Handy\nund informieren Sie Ihr Team sofort.',
      },
      have_join_code: {
        second: 'Hier tippen',
        first: 'Haben Sie einen Beitrittscode? ',
      },
      home: {
        title: 'Schichtarbeit\nleicht gemacht',
        content: 'Planen, vernetzen und führen\nSie Ihr Team in einer App.\nÜberall. Jederzeit.',
      },
      slide2: {
        title: 'Arbeitszeiten\neinfach erfassen',
        content:
          'Mitarbeiter stempeln mit\nihrem Handy ein und aus.###Arbeitsstunden werden genau erfasst,\ndamit die Gehaltsabrechnung stimmt.',
      },
      slide3: {
        title: 'Ihr Team immer\nauf dem Laufenden',
        content: 'Ankündigungen machen, privat chatten\nund Planänderungen schnell besprechen',
      },
      slide4: {
        title: 'Mehr gemeinsam erreichen',
        content:
          'Senden Sie Zeitpläne, Schichten und Aufgaben\ndirekt auf die Handys der Mitarbeiter.###Alle wissen, woran sie wann\nund wo arbeiten sollen.',
      },
    },

    sign_in_screen: {
      title: 'Anmelden',
      use_email: 'E-Mail verwenden',
      use_phone: 'Telefonnummer verwenden',
      pending_membership: 'Ihr Konto muss noch von Ihren Managern genehmigt werden.',
      rejected_membership:
        'Ihre Beitrittsanfrage wurde abgelehnt. Bitte wenden Sie sich für weitere Informationen an Ihren Manager',
      deactivated_membership:
        'Ihr Konto ist deaktiviert. Bitte wenden Sie sich für weitere Informationen an Ihren Manager.',
      sending_code_error:
        'Der Bestätigungscode konnte nicht gesendet werden. Bitte versuchen Sie es später erneut',
    },

    sign_up_welcome_screen: {
      title: 'Sind Sie …?',
      sub_title: '',
      business_owner: 'Geschäftsinhaber',
      business_owner_sub: 'Neues Unternehmenskonto erstellen und Ihr Team verwalten',
      employee: 'Mitarbeiter',
      employee_sub: 'Ihrem Team beitreten und alle Infos zur Arbeit sofort erhalten',
    },

    sign_up_business_owner_info_screen: {
      title: 'Erzählen Sie uns zuerst etwas über sich …',
    },

    sign_up_business_new_workspace_screen: {
      title: 'Hallo {{name}}! 👋',
      subtitle: 'Erzählen Sie uns etwas über Ihr Unternehmen',
      business_name: 'Firmenname (z. B. Eckbäckerei)',
      size: 'Anzahl der Mitarbeiter',
    },

    sign_up_business_industry_screen: {
      title: 'Super, nur noch ein paar Angaben',
      subtitle: 'Damit wir die App besser an Sie anpassen können',
      header: 'In welcher Branche sind Sie tätig?',
      sign_up: 'Konto erstellen',
      already_joined: {
        email: {
          button: 'E-Mail ändern',
          info: 'Mit dieser E-Mail-Adresse ist offenbar bereits ein Konto verknüpft',
          instruction:
            'Bitte verwenden Sie zur Registrierung eine andere E-Mail-Adresse. Wenn das Konto Ihnen gehört, können Sie sich jetzt anmelden',
        },
        phone_number: {
          button: 'Nummer ändern',
          info: 'Mit dieser Telefonnummer ist offenbar bereits ein Konto verknüpft',
          instruction:
            'Bitte verwenden Sie zur Registrierung eine andere Telefonnummer. Wenn das Konto Ihnen gehört, können Sie sich jetzt anmelden',
        },
      },
    },

    sign_up_business_purpose_and_payroll_screen: {
      title: 'Wir möchten Sie besser kennenlernen',
      subtitle: 'Damit wir die App besser an Sie anpassen können',
      q1: {
        title: 'Was führt Sie zu Norvik?',
        a1: 'Zeit bei der Planung sparen',
        a2: 'Arbeitsstunden erfassen',
        a3: 'Gehälter abrechnen',
      },
      q2: 'Womit machen Sie Ihre Gehaltsabrechnung?',
    },

    sign_up_business_start_time_and_referrer_screen: {
      q2: {
        title: 'Wie haben Sie von Norvik erfahren?',
        a2: 'Empfehlung von Freunden',
        a3: 'Bewertungen oder Blogs gelesen',
        a5: 'Im Internet gesucht',
        a1: 'Norvik schon früher genutzt',
        a4: 'Werbung für Norvik gesehen',
      },
      done: 'Fertig! Los geht’s',
      q1: {
        title: 'Ab wann möchten Sie die Planung Ihres Teams verbessern?',
        a1: 'So bald wie\nmöglich',
        a2: 'In nächster\nZeit',
        a3: 'Ich sehe mich\nnur um',
      },
    },

    sign_up_employee_join_screen: {
      title: 'Beitrittscode eingeben',
      subtitle: 'Fragen Sie Ihren Manager nach einem Beitrittscode und geben Sie ihn hier ein',
      request: 'Beitritt anfragen',
      enter_code: 'Code eingeben',
      already_joined: {
        second: 'melden Sie sich hier an',
        first: 'Wenn Sie eine Einladung per E-Mail oder SMS erhalten haben, ',
      },
      invalid_code: 'Der obige Code ist ungültig',
    },

    sign_up_employee_account_screen: {
      title: 'Ihre Angaben',
      subtitle: 'Vervollständigen Sie Ihr Profil, damit Ihre Kollegen Sie erkennen',
      join_now: 'Jetzt beitreten',
      already_requested_to_join: 'Sie haben den Beitritt zu diesem Arbeitsbereich bereits angefragt',
    },

    sign_up_employee_select_account_screen: {
      title: 'Konto auswählen',
      subtitle:
        'Wenn Sie einer der unten aufgeführten Mitarbeiter sind, wählen Sie bitte Ihr Konto aus, um loszulegen.',
    },

    sign_up_employee_congrats_screen: {
      title: 'Glückwunsch, {{name}}!',
      subtitle_pending: 'Ihre Beitrittsanfrage wurde gesendet.',
      callout_pending:
        'Sobald Ihre Anfrage genehmigt ist, erhalten Sie eine E-Mail von uns und können sich anmelden.',
      ok: 'Ok, verstanden!',
      subtitle_approved: 'Ihre Beitrittsanfrage wurde genehmigt.',
      goto_login: 'Jetzt anmelden',
      callout_approved: '',
    },

    sign_in_verification_screen: {
      title: 'Bestätigungscode eingeben',
      resend_successfully: 'Bestätigungscode gesendet',
      resend_code: 'Code erneut senden',
      code: 'Bestätigungscode',
      sub_title_phone:
        'Bitte geben Sie den OTP-Code ein, den wir an\n{{phoneNumber}}\ngesendet haben.\nOTP ist 30 Minuten gültig.',
      sub_title_email:
        'Bitte geben Sie den OTP-Code ein, den wir an\n{{email}}\ngesendet haben.\nOTP ist 30 Minuten gültig.',
      resend_description: 'Nichts erhalten? Neuen Code in {{seconds}} Sekunden anfordern',
      code_length_error_message: 'Der Bestätigungscode muss {{length}} Ziffern haben',
      code_invalid_error_message: 'Der Bestätigungscode ist ungültig',
    },

    select_workspace_screen: {
      greeting: 'Hallo 👋',
      invited_description: 'Wählen Sie das Team, bei dem Sie sich anmelden möchten:',
      no_membership_description: {
        default: 'Mit diesem Konto ist offenbar kein Unternehmen verknüpft.',
        email: 'Mit dieser E-Mail-Adresse ist offenbar kein Unternehmen verknüpft',
        phone_number: 'Mit dieser Telefonnummer ist offenbar kein Unternehmen verknüpft',
      },
      no_membership_instruction:
        'Um dem Konto Ihres Unternehmens beizutreten, fragen Sie bitte den Kontoinhaber nach einem Beitrittscode.',
      get_started: 'Prima, los geht’s!',
      or_login_with_another_account: 'Oder mit einem anderen Konto anmelden',
      greeting_with_user: 'Hey {{currentUserName}} 👋',
    },

    not_invited_screen: {
      button_text: 'Ich habe einen Beitrittscode',
    },

    already_joined_screen: {
      description: 'Mit dieser E-Mail-Adresse ist offenbar bereits ein Konto verknüpft',
      instruction: 'Wenn das Konto Ihnen gehört, können Sie sich jetzt anmelden',
      button_text: 'Oder anderen Beitrittscode eingeben',
    },

    language_screen: {
      change_language_confirmation: 'Die App wird neu geladen, damit die Änderung wirksam wird.',
    },

    delete_account_screen: {
      reasons: {
        low_quality: 'Geringe Qualität',
        missing_features: 'Fehlende Funktionen',
        too_complex: 'Zu kompliziert',
        too_expensive: 'Zu teuer',
        customer_service: 'Kundenservice',
        unused: 'Nicht genutzt',
        found_alternative: 'Alternative gefunden',
        other: 'Sonstiges',
      },
      title: 'Konto löschen',
      heading: 'Schade, dass Sie gehen …',
      subhead: 'Bitte nennen Sie uns noch den Grund, bevor Sie gehen. Jede Rückmeldung hilft!',
      desc1:
        'Wenn Sie Ihr Konto löschen, können Sie sich nicht mehr anmelden und Ihren Zeitplan nicht mehr sehen.',
      desc3:
        'Es kann einige Tage dauern, bis wir Ihre Anfrage bearbeitet haben. Wir melden uns, sobald Ihr Konto gelöscht ist.',
      success_message: 'Sie erhalten in Kürze eine E-Mail',
      note: 'Möchten Sie uns noch etwas mitteilen? (optional)',
      send_request: 'Anfrage senden',
      desc2: 'Um Ihr Konto zu löschen, senden Sie eine Anfrage an unser Support-Team. ',
    },

    people_screen: {
      people_tab: {
        missing_info_modal: {
          title: 'Fehlende E-Mail-Adresse',
          title_plural: 'Fehlende E-Mail-Adressen',
          desc: 'Uns ist aufgefallen, dass die E-Mail-Adresse von {{count}} Teammitglied fehlt. Möchten Sie jetzt einen Beitrittscode weitergeben?\nDamit ist die Anmeldung in der Norvik-App möglich, um das Konto einzurichten.',
          desc_plural:
            'Uns ist aufgefallen, dass die E-Mail-Adressen von {{count}} Teammitgliedern fehlen. Möchten Sie jetzt einen Beitrittscode weitergeben?\nDamit ist die Anmeldung in der Norvik-App möglich, um die Konten einzurichten.',
          share_now: 'Jetzt teilen',
        },
        missing_info_member: '{{count}} Teammitglied ohne E-Mail-Adresse',
        missing_info_member_plural: '{{count}} Teammitglieder ohne E-Mail-Adresse',
        missing_info_member_desc:
          'Bitte ergänzen Sie die E-Mail-Adressen oder senden Sie einen Beitrittscode',
        all_employees: 'Alle Mitarbeiter {{state}}',
        working_today: 'Heute arbeitende Mitarbeiter {{state}}',
        no_employees: 'Keine Mitarbeiter',
        off_today: 'Heute abwesende Mitarbeiter {{state}}',
        filter_message: '{{- employees}}, Zeitplan {{- schedule}}',
      },
    },

    people_search_screen: {
      search_hint: 'Bitte geben Sie einen Namen ein, um fortzufahren',
      search_results: 'Ergebnisse',
      no_search_results:
        'Leider passt niemand zu Ihrer Suche. Bitte versuchen Sie es mit einem anderen Namen.',
    },

    user_menu_screen: {
      update_profile: 'Profil bearbeiten',
      my_availability: 'Meine Verfügbarkeit',
      rate_us_suggestion: 'Finden Sie diese App hilfreich? Helfen Sie uns, sie bekannter zu machen.',
      rate_us: 'Bewerten',
      sign_out_confirmation: 'Abmelden?',
    },

    about_screen: {
      title: 'Über die App',
      legal: 'Rechtliches',
      terms: 'Nutzungsbedingungen',
      privacy: 'Datenschutzerklärung',
    },

    company_management_screen: {
      title: 'Mein Unternehmen',
      positions: 'Positionen',
      payroll_setup: 'Gehaltsabrechnung',
      access_management: 'Zugriffsverwaltung',
      general: {
        title: 'Allgemein',
        timezone: 'Zeitzone',
        timezone_description:
          'Die Zeitzone richtet sich nach dem Ort der Person, die dieses Unternehmenskonto erstellt hat. Wenn Sie sie ändern, wirkt sich das auf zeitabhängige Funktionen in Norvik aus.',
        typical_work_hours: 'Übliche Arbeitsstunden',
        common_shift_time: 'Übliche Schichtzeit',
        week_starts_on: 'Erster Wochentag',
        update_week_starts_on_confirmation: 'Die App wird neu geladen, damit die Änderung wirksam wird.',
      },
      clock_in_methods: {
        title: 'Methoden zum Einstempeln',
        facial_recognition: {
          title: 'Foto',
          description: 'Zum Einstempeln ist ein Selfie am Arbeitsort erforderlich.',
        },
        locations: {
          title: 'Standort',
          description: 'Zum Einstempeln muss der GPS-Standort am Arbeitsort erfasst werden.',
        },
        wifi_network: {
          title: 'WLAN-Netzwerk',
          description:
            'Zum Einstempeln ist eine Verbindung mit dem WLAN-Netzwerk des Arbeitsortes erforderlich.',
        },
      },
      scheduling: {
        title: 'Schichtplanung',
        private_scheduling: {
          title: 'Private Zeitpläne',
          description: 'Mitarbeiter sehen nur ihre eigenen Zeitpläne',
        },
        auto_clock_out_duration: {
          title: 'Schichten automatisch abschließen nach',
          description: 'Schichten werden {{duration}} nach ihrem geplanten Ende automatisch abgeschlossen',
        },
      },
      breaks: {
        title: 'Pausen',
        auto_deduct_unpaid_breaks: {
          title: 'Unbezahlte Pausen automatisch abziehen',
          description:
            'Geplante unbezahlte Pausen werden automatisch von den Stundenzetteln abgezogen, wenn Mitarbeiter in der Pause nicht ausstempeln',
        },
      },
      timesheets: {
        auto_round: {
          title: 'Stundenzettel automatisch runden',
          description:
            'Wenn aktiviert, werden Stundenzettel aus Schichtarbeit automatisch nach den folgenden Einstellungen gerundet. Wenn deaktiviert, geschieht das nicht automatisch, Sie können sie aber mit diesen Einstellungen manuell runden.',
        },
        round_start_time_to_scheduled_time_if_earlier: {
          title: 'Früheren Beginn auf geplante Zeit runden',
          description:
            'Wenn aktiviert, wird der Beginn auf dem Stundenzettel auf den geplanten Beginn gerundet, falls der erfasste Beginn früher liegt. Liegt er später, wird er nach den folgenden Einstellungen gerundet.',
        },
        round_start_time: {
          title: 'Beginn runden',
          description: 'Diese Einstellung legt fest, wie der Beginn auf dem Stundenzettel gerundet wird.',
        },
        round_end_time_to_scheduled_time_if_after: {
          title: 'Späteres Ende auf geplante Zeit runden',
          description:
            'Wenn aktiviert, wird das Ende auf dem Stundenzettel auf das geplante Ende gerundet, falls das erfasste Ende später liegt. Liegt es früher, wird es nach den folgenden Einstellungen gerundet.',
        },
        round_end_time_to_scheduled_time_if_earlier: {
          title: 'Früheres Ende auf geplante Zeit runden',
          description:
            'Wenn aktiviert, wird das Ende auf dem Stundenzettel auf das geplante Ende gerundet, falls das erfasste Ende früher liegt. Wenn deaktiviert, wird es nach den folgenden Einstellungen gerundet.',
        },
        round_end_time: {
          title: 'Ende runden',
          description: 'Diese Einstellung legt fest, wie das Ende auf dem Stundenzettel gerundet wird.',
        },
        round_break_to_scheduled_break_if_shorter: {
          title: 'Kürzere Pause auf geplante Dauer runden',
          description:
            'Wenn aktiviert, wird die Pausendauer auf dem Stundenzettel auf die geplante Dauer gerundet, falls die Pause kürzer war. War sie länger, wird sie nach den folgenden Einstellungen gerundet.',
        },
        round_break: {
          title: 'Pause runden',
          description: 'Diese Einstellung legt fest, wie die Pausenzeit auf dem Stundenzettel gerundet wird.',
        },
        no_rounding: 'Nicht runden',
        rounding_description:
          'Nur ausstehende Stundenzettel aus Schichtarbeit werden gerundet. Manuell eingereichte Stundenzettel und solche aus Abwesenheiten werden nicht gerundet.',
        rounding_type_description: 'Beispiel: {{original}} wird auf {{rounded}} gerundet.',
      },
      footer: `Weitere Einstellungen finden Sie in unserer Web-App unter ${WebDashboard.host}.\n\nVielen Dank für Ihre Unterstützung ❤️`,
    },

    company_management_schedules_screen: {
      title: 'Zeitpläne',
      description:
        'Ein Zeitplan fasst Mitarbeiter zusammen. Schichten fügen Sie zu einem Zeitplan hinzu. Ein Zeitplan kann für einen Ort, ein Team oder eine Abteilung stehen.',
      add_button: 'Zeitplan hinzufügen',
      delete_confirmation: 'Zeitplan {{scheduleName}} endgültig löschen?',
    },

    company_management_new_schedule_screen: {
      title: 'Neuer Zeitplan',
      name_placeholder: 'Name des Zeitplans',
      default_job_site: 'Standard-Arbeitsplatz',
    },

    company_management_edit_schedule_screen: {
      title: 'Zeitplan bearbeiten',
    },

    company_management_payroll_setup_screen: {
      description:
        'Ein Abrechnungskalender legt Beginn und Ende der Zeiträume fest, für die Sie Ihre Mitarbeiter bezahlen. Für verschiedene Mitarbeiter oder Gruppen können Sie mehrere Kalender einrichten.',
      pay_period_calendars: 'Abrechnungskalender',
      delete_confirmation:
        'Abrechnungskalender {{payCalendarPeriodName}} endgültig löschen?\nSeine Mitarbeiter kommen in den Standard-Abrechnungskalender.',
    },

    company_management_new_pay_period_screen: {
      title: 'Neuer Zeitraum',
      name_placeholder: 'Name des Abrechnungszeitraums',
      pay_period: 'Abrechnungszeitraum',
      pay_end_date: 'Zahltag',
      last_date_of_month: 'Letzter Tag des Monats',
      upcoming_paydays_preview: 'Vorschau der nächsten Zahltage',
      employee_note:
        'Jeder Mitarbeiter muss zu einem Abrechnungszeitraum gehören. Neu hinzugefügte Mitarbeiter werden aus ihrem bisherigen Abrechnungszeitraum entfernt.',
    },

    company_management_edit_pay_period_screen: {
      title: 'Zeitraum ändern',
      employee_note:
        'Jeder Mitarbeiter muss zu einem Abrechnungszeitraum gehören. Um einen Mitarbeiter zu entfernen, fügen Sie ihn bitte zu einem anderen hinzu.\nNeu hinzugefügte Mitarbeiter werden aus ihrem bisherigen Abrechnungszeitraum entfernt.',
    },

    company_management_groups_screen: {
      description:
        'Positionen sind Rollen, Pflichten oder Aufgaben in Ihrem Unternehmen. Ein Laden hat zum Beispiel „Kasse“, „Verkauf“ oder „Reinigung“.',
      delete_confirmation: 'Position {{groupName}} endgültig löschen?',
    },

    company_management_group_details_screen: {
      edit_menu_item: 'Position bearbeiten',
      delete_menu_item: 'Position löschen',
      empty_note:
        'Diese Position hat noch keine Mitglieder. Tippen Sie auf „Bearbeiten“, um welche hinzuzufügen.',
    },

    company_management_new_group_screen: {
      title: 'Neue Position',
      name_placeholder: 'Name der Position',
    },

    company_management_edit_group_screen: {
      title: 'Position bearbeiten',
      save_your_changes:
        'Wenn Sie die Mitgliederliste fertig bearbeitet haben, tippen Sie bitte auf „Speichern“, um die Änderungen zu übernehmen',
    },

    company_management_access_management_screen: {
      description:
        'In der Zugriffsverwaltung legen Sie fest, welche Informationen Ihr Team in Norvik sehen und welche Aktionen es ausführen kann. Weisen Sie Rollen zu, um einzelnen Teammitgliedern bestimmte Zugriffsrechte zu geben.',
    },

    company_management_edit_access_role_screen: {
      empty: {
        information:
          'Noch hat kein Mitglied diese Zugriffsrechte. Tippen Sie auf „Bearbeiten“, um welche hinzuzufügen.',
      },
    },

    notification_setting_screen: {
      allowed: 'Alles bestens! Mitteilungen sind erlaubt.',
      unavailable: 'Mitteilungen sind auf diesem Gerät nicht verfügbar.',
      title: 'E-Mail-Mitteilungen',
      shift_published: 'Neue Schichten veröffentlicht',
      shift_published_desc: 'E-Mail erhalten, wenn neue Schichten veröffentlicht werden',
      shift_reminder: 'Schichterinnerung',
      shift_reminder_desc: 'E-Mail erhalten, wenn meine Schicht bald beginnt',
      shift_offer_request: 'Schichtangebote',
      shift_offer_request_desc: 'E-Mail erhalten, wenn mir jemand eine Schicht anbietet',
      shift_swap_request: 'Tauschanfragen',
      shift_swap_request_desc: 'E-Mail erhalten, wenn jemand eine Schicht mit mir tauschen möchte',
    },

    reminder_setting_screen: {
      title: 'Erinnerungen',
    },

    privacy_setting_screen: {
      title: 'Datenschutz & Sicherheit',
    },

    employee_screen: {
      top_menu: {
        edit_description: 'Mitarbeiterprofil bearbeiten',
        archive_description: 'Mitarbeiter archivieren',
        unarchive_description: 'Mitarbeiter wiederherstellen',
      },
      sample_data_info:
        'Dies ist ein Beispielmitarbeiter. Sie können die Beispieldaten unter Menü > Mein Unternehmen löschen.',
      kiosk_title: 'Stempeluhr-Kiosk',
      kiosk_pin_code_desc2: 'unserer Zeitstempel-App ein- und auszuchecken.',
      archive_member_confirmation: '{{employeeName}} archivieren?',
      unarchive_member_confirmation: '{{employeeName}} wiederherstellen?',
      empty_email_warning:
        'Bitte ergänzen Sie die E-Mail-Adresse von {{employeeName}} oder geben Sie einen Beitrittscode für die Norvik-App weiter. Erst dann ist es möglich, Verfügbarkeiten anzugeben, Abwesenheiten zu beantragen, für Schichten einzustempeln und anderes zu erledigen.',
      kiosk_pin_code_desc1: '{{employeeName}} kann diesen Code verwenden, um mit ',
    },

    new_user_screen: {
      title: 'Neues Mitglied',
      newly_added: 'Neu hinzugefügt',
      add_member: 'Mitglied hinzufügen',
      add_another: 'Weiteres hinzufügen',
      done_message: 'Die neuen Mitglieder erhalten in Kürze eine Einladung per E-Mail.',
      success_message:
        'Mitglied hinzugefügt! Tippen Sie auf „Weiteres hinzufügen“, um noch eines hinzuzufügen',
      protip:
        'Tipp: Fügen Sie Teammitglieder ohne E-Mail-Adresse hinzu und teilen Sie dann den Beitrittscode mit Ihrem Team. Wer mit dem Code beitritt, kann sich in der Liste der Mitglieder ohne E-Mail-Adresse auswählen und sein Konto fertig einrichten.',
    },

    edit_user_profile_screen: {
      photo: 'Profilbild',
      photo_too_small: 'Datei zu klein',
      photo_not_uploaded:
        'Das Profil wurde gespeichert, aber das Bild konnte nicht hochgeladen werden. Bitte erneut versuchen.',
      email_kept:
        'Eine E-Mail-Adresse lässt sich ersetzen, aber nicht entfernen. Alles andere wurde gespeichert.',
      update_avatar: 'Profilbild ändern',
      remove_avatar: 'Profilbild entfernen',
    },

    new_job_site_screen: {
      title: 'Neuer Arbeitsplatz',
      description:
        'Arbeitsplätze sind Einsatzorte. Sie sind nützlich, wenn Sie Mitarbeiter einplanen, die an verschiedenen Orten arbeiten. Den Standard-Arbeitsplatz für Zeitpläne legen Sie unter Mein Unternehmen > Zeitpläne fest.',
      empty: 'Noch keine Arbeitsplätze vorhanden',
      no_search_results:
        'Leider passt kein Arbeitsplatz zu Ihrer Suche. Bitte versuchen Sie es mit einem anderen Namen.',
      add_button: 'Arbeitsplatz hinzufügen',
      name_placeholder: 'Name des Arbeitsplatzes',
      address_placeholder: 'Anschrift (z. B. Hauptstraße 12)',
      note_placeholder:
        '+ Notiz hinzufügen. Sie wird beim Erstellen einer neuen Schicht automatisch übernommen …',
      got_wifi: 'Mitarbeiter können sich zum Einstempeln mit diesem WLAN verbinden.',
      ask_to_apply_current_wifi:
        'Sobald das WLAN eingerichtet ist, können sich Mitarbeiter zum Einstempeln damit verbinden.',
      pay_rate: 'Stundensatz',
      pay_rate_unit: 'Einheiten/Stunde',
      schedules_note:
        'Wenn Sie keine Zeitpläne auswählen, ist dieser Arbeitsplatz für alle Zeitpläne verfügbar.',
      wifi_permission_denied:
        'Bitte erlauben Sie den Standortzugriff, um das WLAN dieses Ortes einzurichten. Danach können sich Mitarbeiter zum Einstempeln damit verbinden.',
      cannot_get_wifi_info:
        'Bitte verbinden Sie sich mit einem Netzwerk, um das WLAN dieses Ortes einzurichten. Danach können sich Mitarbeiter zum Einstempeln damit verbinden.',
      address_not_found: 'Keine Anschrift gefunden. Versuchen Sie es mit Straße und Ort.',
      address_search_failed: 'Die Anschriftensuche ist fehlgeschlagen. Prüfen Sie Ihre Internetverbindung.',
      geographic_error_message:
        'Die Anschrift dieses Ortes konnte nicht ermittelt werden. Bitte wählen Sie eine Anschrift aus der Liste.',
    },

    edit_job_site_screen: {
      title: 'Arbeitsplatz ändern',
      delete_confirmation: 'Arbeitsplatz {{jobSiteName}} endgültig löschen?',
    },

    add_your_team_screen: {
      title: 'Team hinzufügen',
      description:
        'Fügen Sie weitere Teammitglieder hinzu, um mit der Schichtplanung und dem Chat zu beginnen',
      add_team_member: 'E-Mail manuell hinzufügen',
      share_join_code: 'Beitrittscode teilen',
      join_code_desc:
        'Wer mit dem Beitrittscode beitritt, kann sich in der Liste der Mitglieder ohne E-Mail-Adresse auswählen und sein Konto fertig einrichten.',
      import_from_contacts: 'Aus Telefonkontakten importieren',
    },

    share_join_code_screen: {
      title: 'Beitrittscode teilen',
      description: 'Senden Sie Ihrem Team diesen Geheimcode, damit es schnell beitreten kann',
      tap_to_share: 'Zum Teilen tippen',
      enable: 'Geheimcode aktivieren',
      enable_description: 'Mit dem Code können Teammitglieder\ndem Konto Ihres Teams beitreten',
      require_approval: 'Genehmigung verlangen',
      require_approval_description:
        'Teammitglieder benötigen Ihre Genehmigung,\num dem Konto Ihres Teams beizutreten',
      how_to_use_step_1: 'Kopieren Sie den Code',
      how_to_use_step_2: 'Senden Sie den Code an Ihre Teammitglieder',
      how_to_use_step_4: 'Genehmigen Sie Beitrittsanfragen oder lehnen Sie sie ab',
      join_code_message: {
        title: '{{userName}} hat Sie zu Norvik eingeladen. Jetzt beitreten!',
        content:
          'Ihr Geheimcode für den Beitritt zu Norvik lautet {{code}}.\nÖffnen Sie diesen Link, um die App zu installieren und sich mit diesem Code zu registrieren.\n{{- downloadAppUrl}}',
      },
      expired_on: 'Der obige Code ist gültig bis',
      how_to_use: 'Wie verwende ich diesen Code?',
      how_to_use_step_3:
        'Helfen Sie Ihren Teammitgliedern, Norvik zu installieren und mit dem Code eine Beitrittsanfrage zu senden',
      warning:
        '⚠️ Wenn Sie bereits Teammitglieder ohne E-Mail-Adresse hinzugefügt haben, können neu beigetretene Mitarbeiter sich unter diesen auswählen und ihr Konto fertig einrichten.',
    },

    get_started_steps_screen: {
      add_positions_screen: {
        title: 'Positionen hinzufügen',
        subtitle: 'Positionen können Rollen, Pflichten oder Aufgaben in Ihrem Unternehmen sein',
        add_another_position: '+ Eigene hinzufügen',
        note: 'Sie können Positionen später unter Menü > Mein Unternehmen hinzufügen und bearbeiten.',
      },
      add_address_screen: {
        title: 'Hauptanschrift hinzufügen',
        subtitle: 'Sie gilt als Standardort zum Einstempeln',
        note: 'Weitere Orte können Sie später unter Menü > Mein Unternehmen hinzufügen, falls Ihr Unternehmen mehrere Filialen oder Standorte hat oder Ihre Mitarbeiter an verschiedenen Orten arbeiten.',
        no_address_warning:
          'Ohne Anschrift kann Norvik nicht erkennen, wenn Mitarbeiter zu weit vom Arbeitsort entfernt einstempeln.\nTrotzdem fortfahren?',
        no_geo_warning:
          'Der Ort dieser Anschrift konnte nicht ermittelt werden. Norvik kann nicht erkennen, wenn Mitarbeiter zu weit vom Arbeitsort entfernt einstempeln.\nTrotzdem fortfahren?',
      },
      add_work_time_screen: {
        title: 'Arbeitszeit hinzufügen',
        subtitle: 'Wir schlagen passende Schichtzeiten vor, damit Sie Schichten schneller zuweisen',
        common_shift_time_note: 'Die übliche Schichtzeit wird beim Erstellen von Schichten vorausgewählt.',
        typical_work_hours: 'Wie lange dauert eine Schicht in Ihrem Unternehmen üblicherweise?',
        typical_work_hours_error: 'Die übliche Schichtdauer muss größer als 0 sein',
        common_shift_time: 'Was ist die übliche Schichtzeit in Ihrem Unternehmen?',
        night_shift_info: 'Sie haben die Zeit von {{startTime}} bis {{endTime}} am nächsten Tag gewählt.',
        warning:
          'Die übliche Schichtdauer ({{typicalWorkDuration}}) passt nicht zur üblichen Schichtzeit ({{commonShiftDuration}})\nTrotzdem fortfahren?',
      },
      add_your_team_screen: {
        title: 'Team hinzufügen',
        subtitle: 'Fügen Sie ein Mitglied hinzu, um mit der Schichtplanung und dem Chat zu beginnen',
        note: 'Sie können später weitere Mitarbeiter hinzufügen und deren Angaben bearbeiten.',
        add_email: 'E-Mail jetzt hinzufügen',
        sample_data_note: 'Wir haben einige Beispielmitarbeiter für Sie hinzugefügt. ',
        join_code: ' Oder Sie können Mitglieder mit den folgenden Methoden hinzufügen.',
        member_added: '{{name}} wurde zu Ihrem Team hinzugefügt.',
        positions_desc: 'Was macht {{name}}?',
        no_email_warning:
          'Bitte ergänzen Sie möglichst bald die E-Mail-Adresse von {{userName}}. Erst dann ist die Anmeldung in der Norvik-App möglich, um Verfügbarkeiten anzugeben, Abwesenheiten zu beantragen, Nachrichten zu senden und für Schichten einzustempeln.',
      },
      build_your_first_schedule_screen: {
        title: 'Erste Schicht zuweisen',
        subtitle: 'Wählen Sie Zeit und Position für die Schicht, die Sie zuweisen möchten',
        breaks_note:
          'Wie unbezahlte Pausen berechnet werden (automatisch von Stundenzetteln abgezogen oder von Mitarbeitern ausgestempelt), legen Sie unter Menü > Mein Unternehmen fest.',
        published_success: 'Schicht veröffentlicht! 🎉',
        assignee_subtitle:
          'Wählen Sie aus, wer die Schicht als {{position}} am {{date}} von {{startTime}} bis {{endTime}} übernimmt',
        assignee_subtitle_without_position:
          'Wählen Sie aus, wer die Schicht am {{date}} von {{startTime}} bis {{endTime}} übernimmt',
        publish_assigned_shift_subtitle:
          'Veröffentlichen Sie diese Schicht, um {{assigneeName}} zu benachrichtigen. Danach muss {{assigneeName}} die Schicht bestätigen.',
        published_success_subtitle:
          'Nach der Bestätigung kann {{assigneeName}} mit der Norvik-App für diese Schicht einstempeln. Danach werden Ihnen die Stundenzettel zur Prüfung eingereicht.',
      },
      book_demo_screen: {
        title: 'Brauchen Sie Hilfe?',
        subtitle: 'Richten Sie Ihr Konto mit Hilfe unserer Experten ein',
        content:
          'Wenn Sie Hilfe brauchen, buchen Sie eine kostenlose Einführung und lernen Sie Norvik kennen.\nUnsere Experten melden sich in Kürze bei Ihnen.',
        note: 'Das ist völlig kostenlos. Unsere Experten beantworten alle Ihre Fragen und helfen Ihnen beim Einrichten Ihres Kontos.',
        book_now: 'Jetzt buchen',
      },
    },

    onboarding_feedback_screen: {
      subtitle:
        'Hallo {{name}}, bitte nehmen Sie sich kurz Zeit für die folgende Umfrage und sichern Sie sich bis zu {{amount}} Guthaben für Ihr Konto.',
      leave_request: 'Urlaubs-\nantrag',
      rate_bad: 'Nicht gut',
      rate_ok: 'In Ordnung',
      rate_great: 'Großartig',
      reason: {
        lack_of_features: 'Mir fehlen wichtige Funktionen',
        hard_to_use: 'Die Bedienung ist schwierig. Ich brauche mehr Anleitung',
        buggy: 'Die App ist fehlerhaft und unzuverlässig',
        cumbersome: 'Es funktioniert, ist aber recht umständlich',
        just_feeling: 'Ich finde einfach, dass es besser werden muss',
        dont_care: 'Kein Interesse. Umfrage bitte schließen',
      },
      explanation_question_placeholder: 'Ihre Gedanken',
      thanks_message: 'Vielen Dank für Ihr Feedback!',
      rate_question: 'Wie gefällt Ihnen die Norvik-App bisher?',
      rate_question_error: 'Bitte sagen Sie uns, wie Ihnen die App gefällt',
      needed_features_question: 'Welche Verbesserungen wünschen Sie sich am meisten für die Norvik-App?',
      needed_features_question_error: 'Bitte wählen Sie mindestens eine Antwort aus',
      reason_question: 'Warum sehen Sie das so?',
      reason_question_error: 'Bitte sagen Sie uns, warum Sie das so sehen',
      explanation_question: 'Haben Sie Anmerkungen oder Vorschläge für uns?',
    },

    nomination_screen: {
      title: 'Abzeichen',
      empty: '{{employeeName}} wurde noch für kein Abzeichen nominiert',
    },

    industries: {
      cleaning: 'Reinigung',
      food_beverages: 'Gastronomie',
      construction: 'Baugewerbe',
      healthcare: 'Gesundheit',
      entertainment: 'Unterhaltung',
      hospitality: 'Hotellerie',
      field_services: 'Außendienst',
      logistics: 'Logistik',
      retail: 'Einzelhandel',
      other: 'Andere',
    },

    welcome_note_owner: {
      you_good: 'Alles bestens!',
      config_more: 'Richten Sie sich ein',
      config_more_sub:
        'Tippen Sie in der unteren Leiste auf „...“, um Norvik an Ihre Bedürfnisse anzupassen oder die App kennenzulernen.',
      sample_data_step_loading: {
        creating_employee: 'Beispielmitarbeiter werden erstellt …',
        creating_schedule: 'Beispielschichten werden erstellt …',
        creating_leave: 'Beispiel-Urlaubsanträge werden erstellt …',
        creating_timesheet: 'Beispiel-Stundenzettel werden erstellt …',
        creating_unavailability: 'Beispiel-Nichtverfügbarkeiten werden erstellt …',
        finishing: 'Gleich fertig …',
        done: 'Fertig.',
      },
      start_with_sample_data: 'Mit Beispieldaten beginnen',
      welcome_next: 'Ohne Daten beginnen',
      feedback: 'Senden Sie uns Ihr Feedback',
      feedback_sub:
        'Sagen Sie uns, was gut läuft und was fehlt, damit wir die App für Sie verbessern können.',
      ready_going: 'Wenn Sie Norvik schon kennen, können Sie ohne Beispieldaten beginnen.',
      sample_data_title: 'Wie möchten Sie beginnen?',
      sample_data_sub:
        'Wenn Sie neu bei Norvik sind: Mit unseren Beispieldaten lernen Sie die App leichter kennen. Sie können die Daten jederzeit löschen.',
      welcome: 'Willkommen bei Norvik',
      welcome_sub: 'Der bessere Weg, Ihr Team zu planen, zu vernetzen und zu führen.',
    },
  },
};
