import type { UnfinishedTranslationTable } from '#/i18n/TranslationTable';

export const translate: UnfinishedTranslationTable = {
  translation: {
    planning: 'Programme',
    schedule: 'Horaire',
    language: 'Langue',
    english: 'Anglais',
    french: 'French',
    vietnamese: 'Vietnamien',
    spanish: 'Espagnol',
    german: 'Allemand',
    unpaid_break: 'Pause non payée',
    total: 'Total',
    cannot_work: 'Ne peut pas',
    description: 'Description',
    yesterday: 'Hier',
    today: "Aujourd'hui",
    today_short: 'Auj',
    tomorrow: 'Demain',
    notifications: 'Notifications',
    shift: 'Poste',
    time_off: 'Congé',
    employee: 'Employé',
    member: 'Membre',
    date: 'Date',
    date_plural: 'Dates',
    note: 'Note',
    note_plural: 'Notes',
    timesheet: 'Feuille de temps',
    timesheet_plural: 'Feuille de temps',
    leave_request: 'Demande de congé',
    leave: 'Quitter',
    claim: 'Réclamer',
    channel: 'Canal',
    announcement: 'Annonce',
    position: 'Mission',
    draft: 'Brouillon',
    opening: 'Ouverture',
    pending: 'En attente',
    awaiting_approval: "En attente d'approbation",
    clockin: 'Embaucher',
    clockout: 'Débaucher',
    end_break: 'Finir la pause',
    unscheduled_shift: 'POSTE NON PLANIFIÉ',
    inbox: 'Inbox',
    photo: 'Photo',
    term_description: 'En continuant, vous acceptez ',
    our_terms_and_policies: 'nos termes et conditions',
    unavailable: 'Indisponible',
    preferred_working_time: 'Préférence de période de travail',
    on_shift: 'Poste actuel',
    on_break: 'Poste en pause',
    join_code: 'Code de participation',
    message: 'Message',
    menu: 'Menu',
    manager: 'Gérer',
    shift_offer: 'Offre de poste',
    archive: 'Archive',
    archived: 'Archivé',
    absent: 'Absent',
    attendance_tracking: 'Suivi des présences',
    job_site: 'Lieu de travail',
    kiosk_pin_code: 'Code PIN du kiosque',
    public_holiday: 'Jour férié',
    contacts: 'Contacts',
    confirmation: 'Confirmation',
    chats: 'Chats',
    message_board: 'Message board',
    message_board_plural: 'Message boards',

    form: {
      schedule_select: {
        empty: {
          title: 'No Schedules',
        },
      },
    },

    flash_message: {
      success: {
        description: {
          added: '{{model}} ajouté avec succès',
          created: '{{model}} créé avec succès',
          saved: '{{model}} enregistré avec succès',
          updated: '{{model}} mis à jour avec succès',
          deleted: '{{model}} supprimé',
          approved: '{{model}} approuvé',
          approved_plural: '{{model}} approuvé',
          rejected: '{{model}} rejeté',
          unlocked: '{{model}} déverrouillé avec succès',
          submitted: '{{model}} soumis avec succès',
          claimed: '{{model}} revendiqué avec succès',
          withdrawn: '{{model}} retiré',
          canceled: '{{model}} annulé',
          confirmed: '{{model}} confirmé',
          finished: '{{model}} fini',
          published: '{{model}} publié avec succès',
          published_plural: '{{model}} publié avec succès',
          copied: '{{model}} copié avec succès',
          copied_plural: '{{model}} copié avec succès',
          invited: 'Invitation envoyée',
          archived: '{{model}} archivé avec succès',
          unarchived: '{{model}} désarchivé avec succès',
          exported: '{{model}} exporté avec succès',
        },
        message: 'Succès',
      },
      error: {
        message: 'Erreur',
      },
    },

    datetime: {
      day: 'jour',
      hour: 'heure',
      minute: 'minute',
      second: 'seconde',
      day_names: {
        short: {
          sun: 'd',
          mon: 'l',
          tue: 'ma.',
          wed: 'me',
          thu: 'j',
          fri: 'v',
          sat: 's',
        },
        full: {
          sun: 'dimanche',
          mon: 'lundi',
          tue: 'mardi',
          wed: 'mercredi',
          thu: 'jeudi',
          fri: 'vendredi',
          sat: 'samedi',
        },
      },
    },

    relative_time: {
      now: 'À présent',
      sec_ago: 'Il y a {{count}}\u00a0sec',
      sec_ago_plural: 'Il y a {{count}}\u00a0secs',
      min_ago: 'Il y a {{count}}\u00a0min',
      min_ago_plural: 'Il y a {{count}}\u00a0mins',
      hour_ago: 'Il y a {{count}}\u00a0heure',
      hour_ago_plural: 'Il y a {{count}}\u00a0heures',
      day_ago: 'Il y a {{count}}\u00a0jour',
      day_ago_plural: 'Il y a {{count}}\u00a0jours',
      month_ago: 'Il y a {{count}}\u00a0mois',
      month_ago_plural: 'Il y a {{count}}\u00a0mois',
      year_ago: 'Il y a {{count}}\u00a0an',
      year_ago_plural: 'il y a {{count}} ans',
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
      copy_select_week: 'Veuillez sélectionner la semaine à partir de laquelle vous souhaitez copier',
      tour_text: 'Comment planifier sur Norvik',
    },

    shift_details_screen: {
      from_kiosk: 'From Kiosk App',
      norvik_notices: 'Notes de Norvik',
    },

    walkthrough: {
      scheduler: {
        welcome: {
          title: 'Norvik Scheduler 🗓️',
        },
      },
      scheduler_availability: {
        welcome: {
          body: 'Nous affichons ici toutes les demandes de congé approuvées, les indisponibilités et les horaires de travail préférés de vos employés, simplifiant ainsi le processus de création des horaires pour votre équipe.',
        },
        leave: {
          title: 'En Congé',
        },
        preferred: {
          title: 'Préfère Travailler',
        },
        unavailable: {
          title: 'Indisponible',
        },
      },
      message_board: {
        instruction: {
          title: 'Message Boards 📨',
        },
      },
    },

    timeclock: {
      wifi: 'Wifi',
    },

    timesheets_screen: {
      empty: {
        button_description: '',
      },
      filter_message: {
        with_from: ' de {{fromTime}}',
      },
    },

    new_timesheet_screen: {
      multi_days_note: '{{fromDate}}, {{fromTime}} - {{toDate}}, {{toTime}}',
    },

    messages_screen: {
      manage_channel_description: '',
    },

    direct_messages_screen: {
      empty_state_desc: "Tous les membres de l'équipe qui ont lu ce message apparaîtront ici.",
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
      rate_us: 'Vous aimez Norvik\u00a0? Évaluez-nous\u00a0!',
    },

    company_dashboard_screen: {
      filter_message: {
        default: '',
      },
    },

    app_tour: {
      timesheets: {
        description:
          'Norvik enregistre automatiquement et en toute sécurité les feuilles de temps des employés. Vérifiez, modifiez et approuvez les feuilles de temps pour une paie précise.',
      },
    },

    welcome_screen: {
      slide1: {
        content:
          'Abandonnez les horaires papier et\nles feuilles de calcul manuelles.###Créez des horaires sur votre téléphone et prévenez votre équipe instantanément.',
      },
      slide2: {
        content:
          "Le personnel pointe à l'arrivée et au départ à l'aide de son téléphone. ###Les heures de travail sont enregistrées avec précision pour une paie correcte.",
      },
      slide4: {
        content:
          'Envoyez les horaires, les postes et les tâches directement sur les téléphones des employés.###Chacun sait sur quoi il doit travailler, quand et où.',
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
        'Veuillez entrer le code OTP que nous avons envoyé à {{phoneNumber}}. Le code OTP est valable pendant 30 minutes',
      sub_title_email:
        'Veuillez entrer le code OTP que nous avons envoyé à {{email}}. Le code OTP est valable pendant 30 minutes',
    },

    language_screen: {
      change_language_confirmation: "L'application va se recharger pour que la modification prenne effet.",
    },

    delete_account_screen: {
      desc2: "Pour supprimer votre compte, soumettez une demande à notre équipe d'assistance. ",
    },

    people_screen: {
      people_tab: {
        filter_message: '{{- employees}} of {{- schedule}}',
      },
    },

    get_started_steps_screen: {
      build_your_first_schedule_screen: {
        published_success: 'Poste publié avec succès',
      },
    },

    industries: {
      construction: 'Construction',
    },

    welcome_note_owner: {
      welcome: 'Bienvenue à Norvik',
    },
  },
};
